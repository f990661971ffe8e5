import { ECheckoutFixedCacheKeys } from '@corvane/core';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT } from '../../config/features/hours';
import { FETCH_OFFERS_ON_LOGIN } from '../../config/features/offers';
import { useNetworkInfo } from '../../hooks/app/useNetworkInfo';
import { useGetUpdatedStoreData } from '../../hooks/location/storeSearch';
import { useAutoCheckIn } from '../../hooks/rewards/useAutoCheckIn';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { useSession } from '../../hooks/session/useSession';
import { useStoreOpenStatus } from '../../hooks/stores/useStoreOpenStatus';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isNextSlotMode } from '../../store/listeners/checkout/isNextSlotMode';
import { select } from '../../store/select/select';
import { storeTimeHandler } from '../../utils/hours/storeTimeHandler';

function useRewardsOfSignedInCustomer() {
  const loadsOffers = useBrandFlag(FETCH_OFFERS_ON_LOGIN);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const getUserRewards = useEventCallback(useGetRewards().getUserRewards);

  useEffect(() => {
    if (isLoggedIn && loadsOffers) getUserRewards();
  }, [isLoggedIn, loadsOffers, getUserRewards]);
}

function useTimeSlotRefresh() {
  const dispatch = useAppDispatch();
  const store = useAppSelector(select.user.store);
  const locationId = useAppSelector(select.user.storeId);
  const timeSlotsEnabled = useAppSelector(select.checkout.getBrandsWithTimeSlots);
  const nextAvailableTimeslotEnabled = useAppSelector(isNextSlotMode);
  const fulfillmentType = useAppSelector(select.user.orderOption);
  const isOpen = useStoreOpenStatus();
  const sendsAsapTime = useBrandFlag(BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT) && isOpen;
  const isOnline = useNetworkInfo().lastConnectionInfo?.isInternetReachable;

  const refresh = useEventCallback(() => {
    if (!locationId || !timeSlotsEnabled) return;
    const asapISOTimeString = sendsAsapTime ? storeTimeHandler.getAsapISOTimeString(store) : undefined;
    void dispatch(
      queryApi.endpoints.getTimeSlots.initiate(
        { locationId, timeSlotsEnabled, nextAvailableTimeslotEnabled, fulfillmentType, asapISOTimeString },
        { fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT },
      ),
    );
  });

  useAppState({ onForeground: refresh });
  useEffect(() => {
    if (isOnline) refresh();
  }, [isOnline, refresh, locationId, timeSlotsEnabled, nextAvailableTimeslotEnabled, fulfillmentType, sendsAsapTime]);
}

function useStoreRefresh() {
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const { session, isLocationDataExpiryIntervalValid } = useSession();
  const getUpdatedStoreData = useGetUpdatedStoreData();

  const refresh = useEventCallback(() => {
    const hasSessionEnded = isClearingOn && isLocationDataExpiryIntervalValid && !session.isSessionValid;
    if (!hasSessionEnded) void getUpdatedStoreData();
  });

  useEffect(refresh, [refresh, isClearingOn, isLocationDataExpiryIntervalValid]);
}

/** Loads again what a sign-in, a return to the app or a restored network has made stale. */
export function useKeepDataFresh(): void {
  useRewardsOfSignedInCustomer();
  useAutoCheckIn();
  useTimeSlotRefresh();
  useStoreRefresh();
}
