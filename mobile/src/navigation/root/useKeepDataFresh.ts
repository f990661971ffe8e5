import { getBagDiscount, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useBrandFlag } from '../../config/Flag';
import { FETCH_OFFERS_ON_LOGIN } from '../../config/features/offers';
import { useMissingProfile } from '../../hooks/account/useMissingProfile';
import { useLoadState } from '../../hooks/app/useLoadState';
import { useWhenBack } from '../../hooks/app/useWhenBack';
import { useGetUpdatedStoreData } from '../../hooks/location/storeSearch';
import { useAutoCheckIn } from '../../hooks/rewards/useAutoCheckIn';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { useSession } from '../../hooks/session/useSession';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { AFRESH } from '../../store/listeners/afresh';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';
import { refreshOrders } from '../../store/listeners/order/refreshOrders';
import { select } from '../../store/select/select';
import { stageOf } from '../../utils/orders/orderFacts';

/** Whoever comes back within a minute finds what the start has loaded, unless somebody waits for news. */
function useRefresh(refresh: () => unknown, isAwaited: (state: StoreState) => boolean): void {
  const { getState } = useStore<StoreState>();

  useWhenBack(refresh, { isLoadedAtStart: true, isAwaited: () => isAwaited(getState()) });
}

/** The order in the bag may be paid at any moment. It needs the present restaurant, times, discount and customer. */
const isOrdering = (state: StoreState) => select.bag.itemsWithValidity(state).length > 0;

/** People reopen the app to see whether their food is ready, or what became of an order without an answer. */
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
  useWhenBack(getUserRewards, { isNeeded: () => hasFailed });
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

/** A happy hour may have begun or ended meanwhile. A payment keeps the price that the customer approved. */
function useDiscountRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useRefresh(() => {
    const state = getState();
    if (select.bag.isDiscountAutomatic(state) && !select.order.isBeingPaid(state)) dispatch(getBagDiscount());
  }, isOrdering);
}

/** Orders go out with its number and e-mail address. A payment keeps the customer that it began with. */
function useProfileRefresh() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();

  const refresh = () => {
    const state = getState();
    if (select.user.isLoggedIn(state) && !select.order.isBeingPaid(state))
      void dispatch(queryApi.endpoints.getUserInfo.initiate(undefined, AFRESH));
  };
  // A save whose answer was lost may have gone through.
  useRefresh(refresh, (state) => isOrdering(state) || state.loads.updateUserInfo === 'failed');
}

/** Loads again what a sign-in, a return to the app or a restored network has made stale. */
export function useKeepDataFresh(): void {
  useMissingProfile();
  useProfileRefresh();
  useRewardsOfSignedInCustomer();
  useAutoCheckIn();
  useTimeSlotRefresh();
  useOrdersRefresh();
  useStoreRefresh();
  useDiscountRefresh();
}
