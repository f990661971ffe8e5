import { apptentiveEngageOrderPlaced, type OrderRecord, type StoreState } from '@corvane/core';
import { appState } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import { isBrandIn } from '../../../config/brand';
import { ORDER_CHECK_IN_ENABLED } from '../../../config/features/orders';
import { usePull } from '../../../hooks/screen/usePull';
import { queryApi } from '../../../store/appStore';
import { refreshOrder } from '../../../store/listeners/order/refreshOrders';
import { awaitsCheckIn } from '../../../utils/orders/orderFacts';

/** Less than the minute after which the store drops an unused answer, and aborts the call with it. */
const CHECK_IN_POLL_MS = 50_000;

/**
 * Loads the order's status and lines whenever the customer comes to it, and at a pull. Only who waits for the check-in
 * button needs news all the time.
 */
export function useOrderRefresh(order: OrderRecord) {
  const store = useStore<StoreState>();
  const load = () => refreshOrder(queryApi, store, order);

  const refreshWhileWaiting = useEventCallback(() => {
    const isWaiting = isBrandIn(ORDER_CHECK_IN_ENABLED) && awaitsCheckIn(order);
    if (isWaiting && appState.current() === 'active') void load();
  });

  useFocusEffect(
    useEventCallback(() => {
      void load();
      const timer = setInterval(refreshWhileWaiting, CHECK_IN_POLL_MS);
      return () => clearInterval(timer);
    }),
  );

  // On arrival the spinner would cover the headline, so only a pull shows it.
  return usePull(load);
}

/** Tells the partner offers and the feedback service that the order is on screen. */
export function useReportOrderShown() {
  useFocusEffect(
    useEventCallback(() => {
      setIsReadyForOverlay(true);
      void apptentiveEngageOrderPlaced();
      return () => setIsReadyForOverlay(false);
    }),
  );
}
