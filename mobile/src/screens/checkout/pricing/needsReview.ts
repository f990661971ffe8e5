import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { ZAQ_ONLY } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { judgePromoCode } from './judgePromoCode';

export const promoCodeVerdict = (state: RootState) =>
  isBrandIn(ZAQ_ONLY)
    ? judgePromoCode(select.bag.appliedPromoCode(state), select.tally.tallyOriginal(state))
    : undefined;

/** Whether checkout has to tell the customer something before they pay: a higher total, a lost code, or no order at all. */
export const needsReview = (state: RootState): boolean =>
  select.tally.hasNewTotal(state) || select.checkout.isOrderRefused(state) || !!promoCodeVerdict(state);
