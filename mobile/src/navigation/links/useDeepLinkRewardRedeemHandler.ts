import { addOfferToBagAction, isPastDeal, type StoreState, toAppliedOffer } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { usePromoCode } from '../../hooks/bag/usePromoCode';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';
import { isDeepLinkOfferLocationApplicable } from '../../utils/offers/offerRestrictions';
import type { LinkCodes } from './readLink';

const { getUserRewards } = queryApi.endpoints;

/** Applies or opens the promo code, reward or deal that a link names. */
export function useDeepLinkRewardRedeemHandler() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { applyPromoCode } = usePromoCode();

  const heldOffer = (id: string) => select.user.yourRewardsOffers(getState()).find((offer) => offer.id === id);

  /** Its discount gives way only once the new code is accepted, since the bag holds one at a time. */
  async function redeemPromoCode(code: string) {
    const { appliedPromoCode, appliedDiscounts, isPromoCodeApplied } = select.bag;
    const before = appliedPromoCode(getState());
    const held = appliedDiscounts(getState());
    const toastMessage = isPromoCodeApplied(getState()) ? 'bag.promoCodeUpdated' : 'bag.promoCodeApplied';

    dispatch(openPage({ tab: 'BAG_STACK' }));
    await applyPromoCode(code, { toastMessage });
    const accepted = appliedPromoCode(getState());
    if (!accepted || accepted === before) return;
    for (const { id } of held) if (id !== accepted.id) dispatch(slices.bag.actions.removeOfferFromBagAction(id));
  }

  function addRewardToBag(id: string) {
    const offer = heldOffer(id);
    const isUsable =
      offer &&
      !isPastDeal(offer, select.user.storeTimezone(getState())) &&
      isDeepLinkOfferLocationApplicable(offer, select.user.storeId(getState()));
    if (!isUsable) return dispatch(openPage({ tab: 'REWARDS_STACK' }));

    const [discount] = select.bag.appliedDiscounts(getState());
    const replacesReward = !!discount && !select.bag.isPromoCodeApplied(getState());
    if (discount) dispatch(slices.bag.actions.removeOfferFromBagAction(discount.id));
    dispatch(openPage({ tab: 'BAG_STACK' }));
    showToast(t(replacesReward ? 'rewards.updatedInBag' : 'rewards.addedToBag'));
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
  }

  function showReward(id: string) {
    if (!heldOffer(id)) return dispatch(openPage({ tab: 'REWARDS_STACK' }));
    const params = { selector: select.user.rewardById(id), headerTitle: t('navigation.header.rewardDetails') };
    dispatch(openPage({ over: 'REWARD_DETAILS', params }));
  }

  const showDeal = (id: string) =>
    dispatch(openPage({ tab: 'DEAL_STACK', pages: heldOffer(id) ? [{ name: 'DEAL_DETAILS', params: { id } }] : [] }));

  async function redeemAsMember({ promocode, rewardId, dealId }: LinkCodes) {
    if (promocode) return redeemPromoCode(promocode);

    // A link that starts the app often announces an offer that is newer than the stored ones.
    // Asking while the call runs joins it.
    if (getUserRewards.select()(getState()).isLoading)
      await dispatch(getUserRewards.initiate(undefined, { subscribe: false }));

    if (rewardId && isBrandIn(BRAND_IDS.Nobix)) addRewardToBag(rewardId);
    else if (rewardId) showReward(rewardId);
    else if (dealId) showDeal(dealId);
  }

  function redeemAsGuest({ promocode, rewardId, dealId }: LinkCodes) {
    if (rewardId) dispatch(openPage({ tab: 'REWARDS_STACK' }));
    else if (dealId) dispatch(openPage({ tab: 'DEAL_STACK' }));
    else if (promocode) dispatch(openPage({ tab: 'HOME_STACK' }));
  }

  return (codes: LinkCodes) => {
    if (select.user.isLoggedIn(getState())) void redeemAsMember(codes);
    else redeemAsGuest(codes);
  };
}
