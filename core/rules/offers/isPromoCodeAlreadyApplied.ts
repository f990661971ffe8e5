import { textAt } from '../values/isRecord';

const ALREADY_APPLIED = /promo.code.is.already.applied/i;

/** True if the back end has rejected the promo code only because this customer has applied it already. */
export const isPromoCodeAlreadyApplied = (error: unknown): boolean =>
  ['errorReasonCode', 'defaultErrorMessage'].some((field) => ALREADY_APPLIED.test(textAt(error, field) ?? ''));
