import { removeAppliedPromoCode } from '@corvane/core';
import type { Dispatch } from '@reduxjs/toolkit';
import { slices } from '../../../store/appStore';

/** Takes an offer out of the bag on this phone. A promo code is kept in two places, and leaves both. */
export function takeOfferOut(dispatch: Dispatch, offerId: string, { isPromoCode }: { isPromoCode: boolean }) {
  dispatch(slices.bag.actions.removeOfferFromBagAction(offerId));
  if (isPromoCode) dispatch(removeAppliedPromoCode());
}
