import { getBagDiscount, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useBrandFlag } from '../../config/Flag';
import { FETCH_OFFERS_ON_LOGIN } from '../../config/features/offers';
import { useLoadMissingProfile } from '../../hooks/account/useLoadMissingProfile';
import { useLoadState } from '../../hooks/app/useLoadState';
import { useReloadOnReturn } from '../../hooks/app/useReloadOnReturn';
import { useGetUpdatedStoreData } from '../../hooks/location/storeSearch';
import { useAutoCheckIn } from '../../hooks/rewards/useAutoCheckIn';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { useSession } from '../../hooks/session/useSession';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';
import { refreshOrders } from '../../store/listeners/order/refreshOrders';
import { REFETCH_ONCE } from '../../store/listeners/refetchOptions';
import { select } from '../../store/select/select';
import { stageOf } from '../../utils/orders/orderFacts';

/**
 * Calls `refresh` when the network is back or the customer returns to the app. If the customer returns within a minute
 * of the last call, waits until the minute has passed, unless `isAwaited` returns true.
 */
function useRefresh(refresh: () => unknown, isAwaited: (state: StoreState) => boolean): void {
  const { getState } = useStore<StoreState>();

  useReloadOnReturn(refresh, { isLoadedAtStart: true, isAwaited: () => isAwaited(getState()) });
}

/**
 * True if the customer is about to order. They can pay at any moment, so the restaurant, times, discount and profile
 * must be up to date.
 */
const isOrdering = (state: StoreState) => select.bag.itemsWithValidity(state).length > 0;

/**
 * True if an order is in progress, or if the app doesn't know yet whether the last order was placed. Customers return
 * to the app to see what has become of it.
 */
const hasOrderInProgress = (state: StoreState) =>
  select.order.list(state).some((order) => stageOf(order) === 'inProgress') ||
  select.order.paymentStage(state) === 'unknown';

function useRewardsOfSignedInCustomer() {
  const loadsOffers = useBrandFlag(FETCH_OFFERS_ON_LOGIN);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasFailed = useLoadState('getUserRewards') === 'failed';
  const getUserRewards = useEventCallback(useGetRewards().getUserRewards);

  useEffect(() => {
    if (isLoggedIn && loadsOffers) getUserRewards();
  }, [isLoggedIn, loadsOffers, getUserRewards]);
  useReloadOnReturn(getUserRewards, { isNeeded: () => hasFailed });
}

function useTimeSlotRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useRefresh(() => loadTimeSlots(queryApi, dispatch, getState()), isOrdering);
}

function useOrdersRefresh() {
  const store = useStore<StoreState>();

  useRefresh(() => refreshOrders(queryApi, store), hasOrderInProgress);
}

function useStoreRefresh() {
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const { session, isLocationDataExpiryIntervalValid } = useSession();
  const getUpdatedStoreData = useGetUpdatedStoreData();
  const { getState } = useStore<StoreState>();

  const refresh = useEventCallback(() => {
    const hasShoppingEnded = isClearingOn && isLocationDataExpiryIntervalValid && !session.isSessionValid;
    if (!hasShoppingEnded) void getUpdatedStoreData();
  });

  useRefresh(() => !select.order.isBeingPaid(getState()) && refresh(), isOrdering);
  useEffect(refresh, [refresh, isClearingOn, isLocationDataExpiryIntervalValid]);
}

/**
 * Refetches an automatic discount, because a happy hour may have begun or ended. During a payment the discount stays,
 * because the customer has approved the price.
 */
function useDiscountRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useRefresh(() => {
    const state = getState();
    if (select.bag.hasAutomaticDiscounts(state) && !select.order.isBeingPaid(state)) dispatch(getBagDiscount());
  }, isOrdering);
}

/**
 * Refetches the profile, because an order contains its phone number and email address. During a payment the profile
 * stays as it was at the beginning.
 */
function useProfileRefresh() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();

  const refresh = () => {
    const state = getState();
    if (select.user.isLoggedIn(state) && !select.order.isBeingPaid(state))
      void dispatch(queryApi.endpoints.getUserInfo.initiate(undefined, REFETCH_ONCE));
  };
  // After a failed update of the profile, refetch without waiting, because the back end may have saved the update.
  useRefresh(refresh, (state) => isOrdering(state) || state.loads.updateUserInfo === 'failed');
}

/** Refetches what may be stale after a sign-in, a return to the app or a loss of the network. */
export function useKeepDataFresh(): void {
  useLoadMissingProfile();
  useProfileRefresh();
  useRewardsOfSignedInCustomer();
  useAutoCheckIn();
  useTimeSlotRefresh();
  useOrdersRefresh();
  useStoreRefresh();
  useDiscountRefresh();
}
