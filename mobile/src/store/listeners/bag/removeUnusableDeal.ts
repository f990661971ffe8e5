import {
  type AppliedOffer,
  EOfferStatuses,
  type ListenerApi,
  type ListenerRegistrar,
  type RootState,
  type Slices,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_EXPIRED_REWARD_MODAL, BRANDS_WITH_OFFER_ACTIVATION } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { isOfferedOnline, isOfferUsable } from '../../../utils/offers/usableOffers';
import { select } from '../../select/select';

function removalMessage(state: RootState, { id, name = '' }: AppliedOffer): string {
  const offer = select.user.offerById(id)(state);
  if (offer.isRedeemableInStoreOnly) return t('bag.dealIsForCounter', { name });
  const needsActivation = isBrandIn(BRANDS_WITH_OFFER_ACTIVATION) && offer.status === EOfferStatuses.INACTIVE;
  if (needsActivation && isOfferUsable(offer, select.user.storeTimezone(state))) {
    return t('bag.dealIsInactive', { name });
  }
  const { time } = select.bag.getDealAlert(state, id);
  return time ? t('bag.dealIsForLater', { name, time }) : t('bag.dealHasEnded', { name });
}

export function removeDealFromBag({ bag }: Slices, { dispatch, getState }: Pick<ListenerApi, 'dispatch' | 'getState'>) {
  const state = getState();
  const [deal] = select.bag.appliedDiscounts(state);
  if (!deal) return;
  dispatch(bag.actions.removeOfferFromBagAction(deal.id));
  showToast(removalMessage(state, deal), EToastTypes.INFO);
}

/** The back end would reject an order with such a deal. At some brands, checkout warns about the deal instead. */
export function removeUnusableDeal(slices: Slices, api: Pick<ListenerApi, 'dispatch' | 'getState'>) {
  const state = api.getState();
  const [deal] = select.bag.appliedDiscounts(state);
  const { offers } = select.user.yourRewards(state);
  if (!deal || !offers) return;

  const isPromoCode = select.bag.isPromoCodeApplied(state);
  const offer = isPromoCode ? select.bag.appliedPromoCode(state) : offers.find(({ id }) => id === deal.id);
  // These brands keep an unusable deal in the bag, and ask at checkout whether to continue without the deal.
  const warnsAtCheckout = isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL);
  // The back end has already accepted a promo code for orders in the app.
  const isForOrders = isPromoCode || isOfferedOnline(offer);
  const isUsable = isForOrders && isOfferUsable(offer, select.user.storeTimezone(state));
  if (offer && (warnsAtCheckout || isUsable)) return;

  removeDealFromBag(slices, api);
}

/** During a payment, leaves the deal in the bag, because the order itself may have used it. */
export const addRemoveUnusableDealListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) =>
  startListening({
    matcher: endpoints.getUserRewards.matchFulfilled,
    effect(_action, api) {
      if (!select.order.isBeingPaid(api.getState())) removeUnusableDeal(slices, api);
    },
  });
