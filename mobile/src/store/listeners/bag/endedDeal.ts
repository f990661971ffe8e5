import type { ListenerApi, ListenerRegistrar, Slices } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_EXPIRED_REWARD_MODAL } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { isOfferUsable } from '../../../utils/offers/usableOffers';
import { select } from '../../select/select';

/** Takes the deal out of the bag, and says why: it has ended, or can't be used at the order's time. */
export function dropDeal({ bag }: Slices, { dispatch, getState }: Pick<ListenerApi, 'dispatch' | 'getState'>) {
  const state = getState();
  const [deal] = select.bag.appliedDiscounts(state);
  if (!deal) return;
  const { time } = select.bag.dealAlertOf(state, deal.id);
  const { name = '' } = deal;
  dispatch(bag.actions.removeOfferFromBagAction(deal.id));
  showToast(time ? t('bag.dealIsForLater', { name, time }) : t('bag.dealHasEnded', { name }), EToastTypes.INFO);
}

/** Drops a deal that has ended or was used elsewhere. Pricing would refuse the order. */
export function dropEndedDeal(slices: Slices, api: Pick<ListenerApi, 'dispatch' | 'getState'>) {
  const state = api.getState();
  const [deal] = select.bag.appliedDiscounts(state);
  const { offers } = select.user.yourRewards(state);
  if (!deal || !offers) return;

  const isPromoCode = select.bag.isPromoCodeApplied(state);
  const offer = isPromoCode ? select.bag.appliedPromoCode(state) : offers.find(({ id }) => id === deal.id);
  // Such a brand marks the deal in the bag, and asks at the press on checkout whether to go on without it.
  const isLeftToAlert = isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL);
  if (offer && (isLeftToAlert || isOfferUsable(offer, select.user.storeTimezone(state)))) return;

  dropDeal(slices, api);
}

export const addDropEndedDealListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) =>
  startListening({
    matcher: endpoints.getUserRewards.matchFulfilled,
    effect: (_action, api) => dropEndedDeal(slices, api),
  });
