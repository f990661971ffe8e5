import type { Offer, RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { filteredDeal } from '../../../hooks/deals/filteredDeal';
import { useIsInFuture, useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isOfferUsable } from '../../../utils/offers/usableOffers';

/**
 * In the list of deals, a code for the cashier counts as expired this long before its end. Otherwise, the countdown in
 * `NotificationBanner` could briefly be empty.
 */
const END_MARGIN_MS = 2000;

const currentMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

function offersHere(state: RootState) {
  const storeId = select.user.storeId(state);
  return storeId ? select.user.getRedeemableOffersByStoreId(storeId)(state) : select.user.nationalRewards(state);
}

/**
 * Returns the deals to list. `runningDeal` is the deal for which the customer has a valid code for the cashier. Calls
 * `onCodeLapsed` when the code has expired.
 */
export function useListedDeals(onCodeLapsed: () => void) {
  const dispatch = useAppDispatch();
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);
  const offers = useAppSelector(offersHere, shallowEqual);
  const timeZone = useAppSelector((state) => select.user.store(state)?.storeTimezone);
  const storedCode = useAppSelector((state) => select.user.userRewards(state).instoreRedemptionOffer);
  const now = useTimeDependentValue(currentMinute);

  const code = isInstoreOn ? storedCode : undefined;
  const isRunning = useIsInFuture(Date.parse(code?.expirationDateTime ?? '') - END_MARGIN_MS);
  const isBeingShown = ({ userOfferId }: Offer) => !!code && isRunning && userOfferId === code.offerCode;
  // Keep a deal with a valid code, even if the deal has ended. The cashier still accepts the code.
  const deals = offers.filter(
    (offer) =>
      filteredDeal(offer, { code, isInstoreOn, now }) && (isBeingShown(offer) || isOfferUsable(offer, timeZone)),
  );
  const runningDeal = deals.find(isBeingShown);

  const dropCode = useEventCallback(() => {
    if (!isRunning) onCodeLapsed();
    dispatch(slices.userData.actions.resetInstoreRedemptionOffer());
  });
  // A code is stale if it has expired, or if its deal isn't listed any more. Don't delete it while a deal's page covers
  // this list. Otherwise, the code could disappear from the deal's page without a message.
  const isStale = useIsFocused() && !!code && !runningDeal;
  useEffect(() => {
    if (isStale) dropCode();
  }, [isStale, dropCode]);

  return { deals, runningDeal, code, isInstoreOn };
}
