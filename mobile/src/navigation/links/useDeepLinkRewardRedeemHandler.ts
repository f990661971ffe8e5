import { addOfferToBagAction, type StoreState, toAppliedOffer } from '@corvane/core';
import { EToastPosition, showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { OFFERS_TAB } from '../../config/navigation/tabs';
import { useRemovePromoCodeFromBag } from '../../hooks/bag/useRemovePromoCodeFromBag';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';
import { isAtFirstScreen, waitUntilTabsAreInFront } from '../../utils/navigation/openTab';
import { isDeepLinkOfferLocationApplicable } from '../../utils/offers/offerRestrictions';
import { isOfferUsable } from '../../utils/offers/usableOffers';
import type { LinkCodes } from './readLink';
import { useLinkedPromoCode } from './useLinkedPromoCode';

const { getUserRewards } = queryApi.endpoints;
const { removeOfferFromBagAction } = slices.bag.actions;

/** For a deep link's promo code, reward or deal. Only Nobix's links can add a reward to the bag. */
export function useDeepLinkRewardRedeemHandler() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const promoCode = useLinkedPromoCode();
  const takePromoCodeOut = useRemovePromoCodeFromBag();

  const findOffer = (id: string) => select.user.yourRewardsOffers(getState()).find((offer) => offer.id === id);

  async function addRewardToBag(id: string) {
    const offer = findOffer(id);
    const isUsable =
      offer &&
      isOfferUsable(offer, select.user.storeTimezone(getState())) &&
      isDeepLinkOfferLocationApplicable(offer, select.user.storeId(getState()));
    if (!isUsable) return void dispatch(openPage({ tab: OFFERS_TAB }));

    const [discount] = select.bag.appliedDiscounts(getState());
    const appliedCode = select.bag.isPromoCodeApplied(getState()) ? select.bag.appliedPromoCode(getState()) : undefined;
    const replacesReward = !!discount && !appliedCode;
    dispatch(openPage({ tab: 'BAG_STACK' }));
    if (appliedCode && !(await takePromoCodeOut(appliedCode))) return;
    if (replacesReward) dispatch(removeOfferFromBagAction(discount.id));
    // Show the toast at the top, because a bag page that is still opening would hide one at the bottom.
    const message = t(replacesReward ? 'rewards.updatedInBag' : 'rewards.addedToBag');
    showToast(message, undefined, { position: EToastPosition.TOP });
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
  }

  function showReward(id: string) {
    if (!findOffer(id)) return dispatch(openPage({ tab: OFFERS_TAB }));
    const params = { selector: select.user.rewardById(id), headerTitle: t('navigation.header.rewardDetails') };
    dispatch(openPage({ over: 'REWARD_DETAILS', params }));
  }

  const showDeal = (id: string) =>
    dispatch(openPage({ tab: 'DEAL_STACK', pages: findOffer(id) ? [{ name: 'DEAL_DETAILS', params: { id } }] : [] }));

  async function redeemAsMember({ rewardId, dealId }: LinkCodes) {
    if (getUserRewards.select()(getState()).isLoading) {
      const tab = dealId ? 'DEAL_STACK' : OFFERS_TAB;
      dispatch(openPage({ tab }));
      // This waits for the call that is already in flight. `initiate` doesn't start another call.
      await dispatch(getUserRewards.initiate(undefined, { subscribe: false }));
      await waitUntilTabsAreInFront();
      // If the customer has left the list of offers during the wait, another page would open unexpectedly.
      if (!isAtFirstScreen(tab)) return;
    }

    if (rewardId && isBrandIn(BRAND_IDS.Nobix)) await addRewardToBag(rewardId);
    else if (rewardId) showReward(rewardId);
    else if (dealId) showDeal(dealId);
  }

  function redeemAsGuest({ promocode, rewardId, dealId }: LinkCodes) {
    if (rewardId) dispatch(openPage({ tab: OFFERS_TAB }));
    else if (dealId) dispatch(openPage({ tab: 'DEAL_STACK' }));
    else if (promocode) {
      dispatch(openPage({ tab: 'HOME_STACK' }));
      promoCode.keepForSignIn(promocode);
    }
  }

  return (codes: LinkCodes) => {
    if (codes.promocode && promoCode.mayUseCodes()) void promoCode.putIntoBag(codes.promocode);
    else if (select.user.isLoggedIn(getState())) void redeemAsMember(codes);
    else redeemAsGuest(codes);
  };
}
