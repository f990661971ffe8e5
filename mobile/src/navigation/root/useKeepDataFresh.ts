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

/** Refreshes when the customer returns (at most once a minute, unless `isUrgent`) or the phone goes online. */
function useRefresh(refresh: () => unknown, isUrgent: (state: StoreState) => boolean): void {
  const { getState } = useStore<StoreState>();

  useReloadOnReturn(refresh, { isLoadedAtStart: true, isAwaited: () => isUrgent(getState()) });
}

/** While the bag contains dishes, the customer can pay at any moment, so the data must be up to date. */
const isOrdering = (state: StoreState) => select.bag.itemsWithValidity(state).length > 0;

/** Also true if the app doesn't know yet whether the last order was placed. */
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

  // While an order is in progress, refetch whenever the customer returns to the app, to show the order's status.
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

/** A happy hour may have begun or ended while the customer was away. */
function useDiscountRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useRefresh(() => {
    const state = getState();
    // During a payment, keep the price that the customer has approved.
    if (select.bag.hasAutomaticDiscounts(state) && !select.order.isBeingPaid(state)) dispatch(getBagDiscount());
  }, isOrdering);
}

/** Orders are sent with the profile's phone number and email address. */
function useProfileRefresh() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();

  const refresh = () => {
    const state = getState();
    if (select.user.isLoggedIn(state) && !select.order.isBeingPaid(state))
      void dispatch(queryApi.endpoints.getUserInfo.initiate(undefined, REFETCH_ONCE));
  };
  // The back end may have saved the change anyway, so refetch the profile soon.
  const isUpdateUncertain = (state: StoreState) => state.loads.updateUserInfo === 'failed';
  useRefresh(refresh, (state) => isOrdering(state) || isUpdateUncertain(state));
}

/** Also runs ZAQ's automatic check-in at restaurants. */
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
