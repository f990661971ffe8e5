import { textAt } from '../values/isRecord';

const ALREADY_APPLIED = /promo.code.is.already.applied/i;

/** If true, treat the promo code as valid. */
export const isPromoCodeAlreadyApplied = (error: unknown): boolean =>
  ['errorReasonCode', 'defaultErrorMessage'].some((field) => ALREADY_APPLIED.test(textAt(error, field) ?? ''));
