import { apptentiveEngageOrderPlaced, type OrderRecord, type StoreState } from '@corvane/core';
import { appState } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import { isBrandIn } from '../../../config/brand';
import { ORDER_CHECK_IN_ENABLED } from '../../../config/features/orders';
import { usePullToRefresh } from '../../../hooks/screen/usePullToRefresh';
import { queryApi } from '../../../store/appStore';
import { refreshOrder } from '../../../store/listeners/order/refreshOrders';
import { canCheckInLater } from '../../../utils/orders/orderFacts';

/** Keep this well below 60 seconds (`keepUnusedDataFor`), after which RTK Query aborts a running refetch. */
const CHECK_IN_POLL_MS = 50_000;

/** Returns the props for `PullToRefresh`. */
export function useOrderRefresh(order: OrderRecord) {
  const store = useStore<StoreState>();
  const load = () => refreshOrder(queryApi, store, order);

  // Refetch the order until the restaurant has accepted it, so that the check-in button can appear.
  const refreshWhileWaiting = useEventCallback(() => {
    const isWaiting = isBrandIn(ORDER_CHECK_IN_ENABLED) && canCheckInLater(order);
    if (isWaiting && appState.current() === 'active') void load();
  });

  useFocusEffect(
    useEventCallback(() => {
      void load();
      const timer = setInterval(refreshWhileWaiting, CHECK_IN_POLL_MS);
      return () => clearInterval(timer);
    }),
  );

  // During the automatic refetches above, a spinner would cover or move the headline.
  return usePullToRefresh(load);
}

/** Also lets partner offers (advertisements) open over the screen. */
export function useReportOrderShown() {
  useFocusEffect(
    useEventCallback(() => {
      setIsReadyForOverlay(true);
      // Despite its name (`orderPlaced`), this event means that an order's details are shown.
      void apptentiveEngageOrderPlaced();
      return () => setIsReadyForOverlay(false);
    }),
  );
}
