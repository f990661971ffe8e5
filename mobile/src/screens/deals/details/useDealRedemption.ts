/*
 * Keeps the state of redeeming one deal and offers the handlers for its buttons and sheets.
 * `active` is derived from the stored code and the first applied discount, and tells whether each
 * belongs to this deal or another. A press first checks `active`: if an earlier redemption is at
 * stake it sets `question`, and `confirm` carries on from there, otherwise the redemption starts
 * directly. A failed code request ends in `errorText`. Separately, an effect watches this deal's
 * code and gives it up when its time is over.
 */
import { EOfferType, mapToErrorMessage, type Offer, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { logDealsSwapDeal } from '../../../analytics/events/deals';
import { logGenericError } from '../../../analytics/events/errors';
import { logDetailedRewardEvent } from '../../../analytics/events/rewards';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { ERROR_CATEGORY, ERROR_DESCRIPTION } from '../../../analytics/vocabulary/errorValues';
import {
  RewardEngagementTypes as Engagement,
  RewardRedemptionType as Redemption,
  RewardPlacementTypes,
} from '../../../analytics/vocabulary/rewardValues';
import { useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { useGetRewards } from '../../../hooks/rewards/useGetRewards';
import { useIsInFuture } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { type ActiveDeals, questionBeforeInStoreRedemption, questionBeforeOnlineRedemption } from './redemptionChoices';
import { showRedemptionTimeoutToast } from './showRedemptionTimeoutToast';

/**
 * The fixed key shares the request's state between hook instances, so a page that is remounted
 * during a request still sees it as loading.
 */
const CODE_REQUEST = { fixedCacheKey: 'shared-redeem-instore' };
const CONFIRM = Engagement.CONFIRM.toUpperCase();

/** The app hides a code this early, because the code could expire while the cashier is typing. */
const END_MARGIN_MS = 3000;

const { useGetOfferQrCodeMutation } = queryApi.hooks;
const selectCodeRequest = queryApi.endpoints.getOfferQrCode.select(CODE_REQUEST.fixedCacheKey);

export type DealRedemption = ReturnType<typeof useDealRedemption>;

export function useDealRedemption(offer: Offer, redeemsOnline = false) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);
  const code = useAppSelector((state) => select.user.userRewards(state).instoreRedemptionOffer);
  const applied = useAppSelector((state) => select.bag.appliedDiscounts(state)[0]);
  const redeemDeal = useRedeemDeal(offer);
  const { getUserRewards, isFetching: isReloading } = useGetRewards();
  const [askForCode, { isLoading: isRequesting }] = useGetOfferQrCodeMutation(CODE_REQUEST);
  const [errorText, setErrorText] = useState<string>();
  const [hasTimedOut, setHasTimedOut] = useState(false);

  // A code that expires at 12:00:00 counts as valid until 11:59:57. Without a code the date is
  // NaN.
  const isCodeValid = useIsInFuture(Date.parse(code?.expirationDateTime ?? '') - END_MARGIN_MS);
  // Another deal's expired code may still be stored.
  const otherCode = isCodeValid ? 'other' : undefined;
  const active: ActiveDeals = {
    code: isInstoreOn && code ? (code.offerCode === offer.userOfferId ? 'this' : otherCode) : undefined,
    bag: applied && (applied.id === offer.id ? 'this' : 'other'),
  };
  // This deal's own code stays here even after it expires; `isOver` relies on that to notice the
  // end.
  const ownCode = active.code === 'this' ? code : undefined;
  // The initial value is used on mount only. A page opened with `redeemsOnline` starts with the
  // question sheet if this deal has a code and the bag has no deal.
  const [question, setQuestion] = useState(redeemsOnline ? questionBeforeOnlineRedemption(active) : undefined);

  const giveUpCode = () => dispatch(slices.userData.actions.resetInstoreRedemptionOffer());
  const report = (engagement: Engagement, redemption: Redemption, linkText?: string) =>
    logDetailedRewardEvent(RewardPlacementTypes.DEAL_DETAILS_PAGE, engagement, redemption, offer.name, linkText);

  const isOver = !!ownCode && !isCodeValid;
  // Giving up the code is what makes `isOver` false again. `hasTimedOut` then stays true until the
  // page is remounted, so that the button can offer reactivation.
  const timeOut = useEventCallback(() => {
    getUserRewards();
    showRedemptionTimeoutToast();
    giveUpCode();
    setHasTimedOut(true);
  });
  // This also fires on mount if the stored code ran out while the page was closed.
  useEffect(() => {
    if (isOver) timeOut();
  }, [isOver, timeOut]);

  function redeemOnline(linkText?: string) {
    // The current store state is read here because `applied` dates from the last render, and a
    // second quick press would slip past it.
    if (select.bag.isDiscountApplied(offer.id)(getState())) return;
    if (applied) logDealsSwapDeal(applied.name);
    if (ownCode) giveUpCode();
    report(Engagement.REDEEM_ONLINE, Redemption.ONLINE, linkText);
    redeemDeal({
      replacesApplied: true,
      toast: applied ? t('dealDetails.updateDeal') : t('dealDetails.addedToBagToast'),
      opensItems: offer.type !== EOfferType.OFFER_CODE,
    });
  }

  async function requestCode(engagement: Engagement, linkText?: string) {
    // Like the check in `redeemOnline`, this reads the store instead of the rendered
    // `isRequesting`, so a double press sends one request.
    if (selectCodeRequest(getState()).isLoading) return;
    report(engagement, Redemption.IN_STORE, linkText);
    // The deal leaves the bag before the code is requested, so it is not redeemed in both ways.
    // This also lets the Mervos page show the loading card.
    if (active.bag === 'this') dispatch(slices.bag.actions.removeOfferFromBagAction(offer.id));
    // The mutation resolves with an `error` field instead of rejecting, so no `try` is needed and
    // callers can discard the promise.
    const { error } = await askForCode({ offerCode: offer.userOfferId ?? '' });
    if (!error) return;
    const text = mapToErrorMessage(error);
    logGenericError(ERROR_CATEGORY.REWARDS_ERROR, text, ERROR_DESCRIPTION.GENERIC_VENDOR);
    setErrorText(text);
  }

  return {
    isInstoreOn,
    active,
    ownCode,
    isRequesting,
    isQrCodeShown: isInstoreOn && (isRequesting || !!ownCode),
    hasTimedOut,
    isReloading,
    question,
    errorText,

    onPressRedeemOnline() {
      const asked = questionBeforeOnlineRedemption(active);
      if (asked) setQuestion(asked);
      else redeemOnline();
    },

    onPressRedeemInStore() {
      const asked = questionBeforeInStoreRedemption(active);
      if (asked) setQuestion(asked);
      else void requestCode(hasTimedOut ? Engagement.REACTIVATE : Engagement.REDEEM_INSTORE);
    },

    // `question` keeps its value from this render after `setQuestion(undefined)`, so the
    // comparisons below still work. The last branch handles both swap questions.
    confirm() {
      setQuestion(undefined);
      if (question === 'redeemOnline') redeemOnline(CONFIRM);
      else if (question === 'redeemInStore') void requestCode(Engagement.REDEEM_INSTORE, CONFIRM);
      else if (question) void requestCode(Engagement.SWAP);
    },

    // One handler serves both sheets, so it clears both values.
    closeSheet() {
      setQuestion(undefined);
      setErrorText(undefined);
    },
  };
}
