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

/** Whoever comes back within a minute finds what the start has loaded. */
const LOADED_AT_START = { isLoadedAtStart: true };

function useRewardsOfSignedInCustomer() {
  const loadsOffers = useBrandFlag(FETCH_OFFERS_ON_LOGIN);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasFailed = useLoadState('getUserRewards') === 'failed';
  const getUserRewards = useEventCallback(useGetRewards().getUserRewards);

  useEffect(() => {
    if (isLoggedIn && loadsOffers) getUserRewards();
  }, [isLoggedIn, loadsOffers, getUserRewards]);
  useWhenBack(() => hasFailed && getUserRewards());
}

function useTimeSlotRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useWhenBack(() => loadTimeSlots(queryApi, dispatch, getState()), LOADED_AT_START);
}

/** People reopen the app to see whether their food is ready. */
function useOrdersRefresh() {
  const store = useStore<StoreState>();

  useWhenBack(() => refreshOrders(queryApi, store), {
    ...LOADED_AT_START,
    isAwaited() {
      const state = store.getState();
      const isUnderWay = select.order.list(state).some((order) => stageOf(order) === 'inProgress');
      return isUnderWay || select.order.paymentStage(state) === 'unknown';
    },
  });
}

function useStoreRefresh() {
  const isClearingOn = useOptimizelyDecision(OPTIMIZELY_ENABLE_CLEAR_LOCATION_DATA);
  const { session, isLocationDataExpiryIntervalValid } = useSession();
  const getUpdatedStoreData = useGetUpdatedStoreData();
  const { getState } = useStore<StoreState>();

  const refresh = useEventCallback(() => {
    const hasSessionEnded = isClearingOn && isLocationDataExpiryIntervalValid && !session.isSessionValid;
    if (!hasSessionEnded) void getUpdatedStoreData();
  });

  useWhenBack(() => !select.order.isBeingPaid(getState()) && refresh(), LOADED_AT_START);
  useEffect(refresh, [refresh, isClearingOn, isLocationDataExpiryIntervalValid]);
}

/** A happy hour may have begun or ended meanwhile. A payment keeps the price that the customer approved. */
function useDiscountRefresh() {
  const { dispatch, getState } = useStore<StoreState>();

  useWhenBack(() => {
    const state = getState();
    if (select.bag.isDiscountAutomatic(state) && !select.order.isBeingPaid(state)) dispatch(getBagDiscount());
  }, LOADED_AT_START);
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
  useWhenBack(refresh, { ...LOADED_AT_START, isAwaited: () => getState().loads.updateUserInfo === 'failed' });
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
