import { textAt } from '../values/isRecord';

const ALREADY_APPLIED = /promo.code.is.already.applied/i;

/** Whether a refused promo code was refused only because the back end holds it for this customer already. */
export const isPromoCodeAlreadyApplied = (error: unknown): boolean =>
  ['errorReasonCode', 'defaultErrorMessage'].some((field) => ALREADY_APPLIED.test(textAt(error, field) ?? ''));
