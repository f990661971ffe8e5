import type { RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { ZAQ_ONLY } from '../../../config/features/offers';
import { select } from '../../../store/select/select';
import { findPromoCodeProblem } from './findPromoCodeProblem';

/**
 * Selects from the Redux state why the applied promo code gives no discount (`findPromoCodeProblem`). Only `ZAQ`
 * reports this in checkout, so other brands get `undefined`.
 */
export const promoCodeProblem = (state: RootState) =>
  isBrandIn(ZAQ_ONLY)
    ? findPromoCodeProblem(select.bag.appliedPromoCode(state), select.tally.tallyOriginal(state))
    : undefined;

/** True if the customer must see a change or a problem before paying, such as a higher total. */
export const mustNotifyBeforePayment = (state: RootState): boolean =>
  select.tally.hasUnannouncedTotal(state) || select.checkout.isOrderBlocked(state) || !!promoCodeProblem(state);
