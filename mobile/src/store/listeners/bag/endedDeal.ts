import { type ListenerApi, type ListenerRegistrar, removeAppliedPromoCode, type Slices } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_EXPIRED_REWARD_MODAL } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { isOfferUsable } from '../../../utils/offers/usableOffers';
import { select } from '../../select/select';

/** Takes a deal that has ended or was used elsewhere out of the bag, and says so. Pricing would refuse the order. */
export function dropEndedDeal({ bag }: Slices, { dispatch, getState }: Pick<ListenerApi, 'dispatch' | 'getState'>) {
  const state = getState();
  const [deal] = select.bag.appliedDiscounts(state);
  const { offers } = select.user.yourRewards(state);
  if (!deal || !offers) return;

  const isPromoCode = select.bag.isPromoCodeApplied(state);
  const offer = isPromoCode ? select.bag.appliedPromoCode(state) : offers.find(({ id }) => id === deal.id);
  // Such a brand marks the deal in the bag, and asks at the press on checkout whether to go on without it.
  const isLeftToAlert = isBrandIn(BRANDS_WITH_EXPIRED_REWARD_MODAL);
  if (offer && (isLeftToAlert || isOfferUsable(offer, select.user.storeTimezone(state)))) return;

  dispatch(bag.actions.removeOfferFromBagAction(deal.id));
  if (isPromoCode) dispatch(removeAppliedPromoCode());
  showToast(t('bag.dealHasEnded', { name: deal.name ?? '' }), EToastTypes.INFO);
}

export const addDropEndedDealListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) =>
  startListening({
    matcher: endpoints.getUserRewards.matchFulfilled,
    effect: (_action, api) => dropEndedDeal(slices, api),
  });
