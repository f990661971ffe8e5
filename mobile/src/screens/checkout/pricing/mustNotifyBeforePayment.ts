import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { ZAQ_ONLY } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { findPromoCodeProblem } from './findPromoCodeProblem';

/** Only `ZAQ` reports this problem in checkout. */
export const promoCodeProblem = (state: RootState) =>
  isBrandIn(ZAQ_ONLY)
    ? findPromoCodeProblem(select.bag.appliedPromoCode(state), select.tally.tallyOriginal(state))
    : undefined;

/** For example, because of a higher total. */
export const mustNotifyBeforePayment = (state: RootState): boolean =>
  select.tally.hasUnannouncedTotal(state) || select.checkout.isOrderBlocked(state) || !!promoCodeProblem(state);
