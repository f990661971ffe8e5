import { textAt } from '../values/isRecord';

const ALREADY_APPLIED = /promo.code.is.already.applied/i;

/** True if the error says that the customer has already applied this promo code. Then treat the code as valid. */
export const isPromoCodeAlreadyApplied = (error: unknown): boolean =>
  ['errorReasonCode', 'defaultErrorMessage'].some((field) => ALREADY_APPLIED.test(textAt(error, field) ?? ''));
