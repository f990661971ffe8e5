import { addOfferToBagAction, type StoreState, toAppliedOffer } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { OFFERS_TAB } from '../../config/navigation/tabs';
import { usePromoCode } from '../../hooks/bag/usePromoCode';
import { useTakePromoCodeOut } from '../../hooks/bag/useTakePromoCodeOut';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { openInTurn } from '../../store/openInTurn';
import { openPage } from '../../store/openPage';
import { canEnterPromoCodes } from '../../store/select/promoCodes';
import { select } from '../../store/select/select';
import { isAtFirstScreen, whenTabsAreInFront } from '../../utils/navigation/openTab';
import { isDeepLinkOfferLocationApplicable } from '../../utils/offers/offerRestrictions';
import { isRefusedToGuests, refusalText } from '../../utils/offers/promoRefusal';
import { isOfferUsable } from '../../utils/offers/usableOffers';
import type { LinkCodes } from './readLink';

const { getUserRewards } = queryApi.endpoints;
const { removeOfferFromBagAction } = slices.bag.actions;

/** Applies or opens the promo code, reward or deal that a link names. */
export function useDeepLinkRewardRedeemHandler() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { applyPromoCode, resetErrorCache } = usePromoCode();
  const takePromoCodeOut = useTakePromoCodeOut();

  const heldOffer = (id: string) => select.user.yourRewardsOffers(getState()).find((offer) => offer.id === id);

  /** For a code that only members may use. */
  function keepForSignIn(code: string) {
    dispatch(slices.waitingPromoCode.actions.keepPromoCode({ code }));
    dispatch(
      openInTurn((state) =>
        select.bag.waitingPromoCode(state).code ? ['AUTH_MODAL', { reason: 'promoCode' }] : undefined,
      ),
    );
  }

  /** The bag holds one discount at a time, but a refused code must not cost the customer the one that it has. */
  async function redeemPromoCode(code: string, toastMessage: TextKey) {
    const state = getState();
    const held = select.bag.appliedDiscounts(state);
    const refusal = await applyPromoCode(code, { toastMessage });
    if (refusal) {
      // The bag's field would otherwise name the refused code.
      resetErrorCache();
      if (isRefusedToGuests(refusal) && !select.user.isLoggedIn(getState())) return keepForSignIn(code);
      const text = refusalText(refusal, select.remoteConfig.newOMSMigrationFlagEnabled(state));
      return showToast(text, EToastTypes.ERROR);
    }
    const accepted = select.bag.appliedPromoCode(getState());
    for (const { id } of held) if (accepted && id !== accepted.id) dispatch(removeOfferFromBagAction(id));
  }

  async function addRewardToBag(id: string) {
    const offer = heldOffer(id);
    const isUsable =
      offer &&
      isOfferUsable(offer, select.user.storeTimezone(getState())) &&
      isDeepLinkOfferLocationApplicable(offer, select.user.storeId(getState()));
    if (!isUsable) return void dispatch(openPage({ tab: OFFERS_TAB }));

    const [discount] = select.bag.appliedDiscounts(getState());
    const promoCode = select.bag.isPromoCodeApplied(getState()) ? select.bag.appliedPromoCode(getState()) : undefined;
    const replacesReward = !!discount && !promoCode;
    dispatch(openPage({ tab: 'BAG_STACK' }));
    if (promoCode && !(await takePromoCodeOut(promoCode))) return;
    if (replacesReward) dispatch(removeOfferFromBagAction(discount.id));
    showToast(t(replacesReward ? 'rewards.updatedInBag' : 'rewards.addedToBag'));
    dispatch(addOfferToBagAction(toAppliedOffer(offer)));
  }

  function showReward(id: string) {
    if (!heldOffer(id)) return dispatch(openPage({ tab: OFFERS_TAB }));
    const params = { selector: select.user.rewardById(id), headerTitle: t('navigation.header.rewardDetails') };
    dispatch(openPage({ over: 'REWARD_DETAILS', params }));
  }

  const showDeal = (id: string) =>
    dispatch(openPage({ tab: 'DEAL_STACK', pages: heldOffer(id) ? [{ name: 'DEAL_DETAILS', params: { id } }] : [] }));

  function putPromoCodeIntoBag(code: string) {
    const isUpdate = select.bag.isPromoCodeApplied(getState());
    dispatch(openPage({ tab: 'BAG_STACK' }));
    return redeemPromoCode(code, isUpdate ? 'bag.promoCodeUpdated' : 'bag.promoCodeApplied');
  }

  async function redeemAsMember({ rewardId, dealId }: LinkCodes) {
    // A link that starts the app often announces an offer that is newer than the stored ones. The customer waits for it
    // at the list, and whoever leaves that is not brought back.
    if (getUserRewards.select()(getState()).isLoading) {
      const tab = dealId ? 'DEAL_STACK' : OFFERS_TAB;
      dispatch(openPage({ tab }));
      // Asking while the call runs joins it.
      await dispatch(getUserRewards.initiate(undefined, { subscribe: false }));
      await whenTabsAreInFront();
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
      keepForSignIn(promocode);
    }
  }

  const takesPromoCode = () => select.user.isLoggedIn(getState()) || canEnterPromoCodes(getState());

  return {
    redeem(codes: LinkCodes) {
      if (codes.promocode && takesPromoCode()) void putPromoCodeIntoBag(codes.promocode);
      else if (select.user.isLoggedIn(getState())) void redeemAsMember(codes);
      else redeemAsGuest(codes);
    },
    /** For a code that came while an order was being paid, and whose page has been dropped. */
    redeemWithoutPage(promocode: string) {
      const isOrderPlaced = select.bag.hasNoDish(getState());
      if (!takesPromoCode()) keepForSignIn(promocode);
      else void redeemPromoCode(promocode, isOrderPlaced ? 'bag.promoCodeForNextOrder' : 'bag.promoCodeApplied');
    },
  };
}
