import { addOfferToBagAction, isPastDeal, type StoreState, toAppliedOffer } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  EAppTabsRoutes,
  EDealsScreens,
  EHomeTabScreens,
  EModalScreens,
  ERewardsScreens,
} from '../../config/navigation/routes';
import { usePromoCode } from '../../hooks/bag/usePromoCode';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isDeepLinkOfferLocationApplicable } from '../../utils/offers/offerRestrictions';
import type { LinkCodes } from './readLink';
import { useOpenRoute } from './useOpenRoute';

const { BAG_STACK, BAG_SCREEN, DEAL_STACK, HOME_STACK, REWARDS_STACK } = EAppTabsRoutes;
const { getUserRewards } = queryApi.endpoints;

/** Applies or opens the promo code, reward or deal that a link names. */
export function useDeepLinkRewardRedeemHandler() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { open, openIn } = useOpenRoute();
  const { applyPromoCode } = usePromoCode();

  const heldOffer = (id: string) => select.user.yourRewardsOffers(getState()).find((offer) => offer.id === id);

  /** The bag holds one discount at a time. Tells which kind had to go. */
  function makeRoom(): 'promoCode' | 'offer' | undefined {
    const [discount] = select.bag.appliedDiscounts(getState());
    if (!discount) return undefined;
    const kind = select.bag.isPromoCodeApplied(getState()) ? 'promoCode' : 'offer';
    dispatch(slices.bag.actions.removeOfferFromBagAction(discount.id));
    return kind;
  }

  function redeemPromoCode(code: string) {
    const toastMessage = makeRoom() === 'promoCode' ? 'bag.promoCodeUpdated' : 'bag.promoCodeApplied';
    openIn(BAG_STACK, BAG_SCREEN);
    void applyPromoCode(code, { toastMessage });
  }

  function addRewardToBag(id: string) {
    const offer = heldOffer(id);
    const isUsable =
      offer &&
      !isPastDeal(offer, select.user.storeTimezone(getState())) &&
      isDeepLinkOfferLocationApplicable(offer, select.user.storeId(getState()));
    if (!isUsable) return openIn(REWARDS_STACK, ERewardsScreens.USER_REWARDS, {});

    const toastMessage = makeRoom() === 'offer' ? 'rewards.updatedInBag' : 'rewards.addedToBag';
    openIn(BAG_STACK, BAG_SCREEN);
    showToast(t(toastMessage));
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
  }

  function showReward(id: string) {
    if (!heldOffer(id)) return openIn(REWARDS_STACK, ERewardsScreens.USER_REWARDS, {});
    open(EModalScreens.REWARD_DETAILS, {
      selector: select.user.rewardById(id),
      headerTitle: t('navigation.header.rewardDetails'),
    });
  }

  function showDeal(id: string) {
    if (!heldOffer(id)) return openIn(DEAL_STACK, EDealsScreens.DEALS_LIST);
    // Without `initial`, a deals tab that was never visited would have no list to go back to.
    open(DEAL_STACK, { screen: EDealsScreens.DEAL_DETAILS, params: { id }, initial: false });
  }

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
    if (rewardId) openIn(REWARDS_STACK, ERewardsScreens.GUEST_USER_REWARDS, {});
    else if (dealId) openIn(DEAL_STACK, EDealsScreens.DEALS_LIST);
    else if (promocode) openIn(HOME_STACK, EHomeTabScreens.HOME);
  }

  return (codes: LinkCodes) => {
    if (select.user.isLoggedIn(getState())) void redeemAsMember(codes);
    else redeemAsGuest(codes);
  };
}
