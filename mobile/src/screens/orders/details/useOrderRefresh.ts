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

/**
 * The time between two requests for the order's status. Keep it below 60 seconds: after that time, RTK Query removes an
 * unused response. If a new request for the same order has just started, the removal aborts it.
 */
const CHECK_IN_POLL_MS = 50_000;

/**
 * Refetches the order's status when the customer opens the screen, returns to it or pulls it down. Also refetches
 * regularly while the customer waits for the check-in button.
 */
export function useOrderRefresh(order: OrderRecord) {
  const store = useStore<StoreState>();
  const load = () => refreshOrder(queryApi, store, order);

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

  // The spinner is only shown after a pull. If it also appeared when the screen opens, it would cover the headline.
  return usePullToRefresh(load);
}

/**
 * Runs each time the screen gets the focus. Allows partner offers to open over the screen until it loses the focus.
 * Also sends the event "order placed" to the feedback service, even for an older order.
 */
export function useReportOrderShown() {
  useFocusEffect(
    useEventCallback(() => {
      setIsReadyForOverlay(true);
      void apptentiveEngageOrderPlaced();
      return () => setIsReadyForOverlay(false);
    }),
  );
}
