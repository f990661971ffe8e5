import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { ZAQ_ONLY } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { findPromoCodeProblem } from './findPromoCodeProblem';

export const promoCodeProblem = (state: RootState) =>
  isBrandIn(ZAQ_ONLY)
    ? findPromoCodeProblem(select.bag.appliedPromoCode(state), select.tally.tallyOriginal(state))
    : undefined;

/** Whether checkout has to tell the customer something before they pay: a higher total, a lost code, or no order at all. */
export const mustNotifyBeforePayment = (state: RootState): boolean =>
  select.tally.hasUnannouncedTotal(state) || select.checkout.isOrderRefused(state) || !!promoCodeProblem(state);
