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

/** Codes count as expired this early. Otherwise, the countdown in `NotificationBanner` could briefly be empty. */
const END_MARGIN_MS = 2000;

const currentMinute = () => Math.floor(Date.now() / 60_000) * 60_000;

function offersHere(state: RootState) {
  const storeId = select.user.storeId(state);
  return storeId ? select.user.getRedeemableOffersByStoreId(storeId)(state) : select.user.nationalRewards(state);
}

/** `runningDeal` has a valid code for the cashier. `onCodeLapsed` is called when this code has expired. */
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
  // The cashier still accepts a valid code after its deal has ended.
  const deals = offers.filter(
    (offer) =>
      filteredDeal(offer, { code, isInstoreOn, now }) && (isBeingShown(offer) || isOfferUsable(offer, timeZone)),
  );
  const runningDeal = deals.find(isBeingShown);

  const dropCode = useEventCallback(() => {
    if (!isRunning) onCodeLapsed();
    dispatch(slices.userData.actions.resetInstoreRedemptionOffer());
  });
  // If a deal's page covers this list, the code must not disappear from that page without a message.
  const isStale = useIsFocused() && !!code && !runningDeal;
  useEffect(() => {
    if (isStale) dropCode();
  }, [isStale, dropCode]);

  return { deals, runningDeal, code, isInstoreOn };
}
