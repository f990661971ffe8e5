import { apptentiveEngageOrderPlaced, type OrderRecord, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import { usePull } from '../../../hooks/screen/usePull';
import { queryApi } from '../../../store/appStore';
import { refreshOrder } from '../../../store/listeners/order/refreshOrders';

/** Loads the order's status and lines whenever the customer comes to it, and at a pull. Nothing polls. */
export function useOrderInfo(order: OrderRecord) {
  const store = useStore<StoreState>();
  const load = () => refreshOrder(queryApi, store, order);

  useFocusEffect(useEventCallback(() => void load()));

  // On arrival the spinner would cover the headline, so only a pull shows it.
  return usePull(load);
}

/** Tells the partner offers and the feedback service that the order is on screen. */
export function useArrival() {
  useFocusEffect(
    useEventCallback(() => {
      setIsReadyForOverlay(true);
      void apptentiveEngageOrderPlaced();
      return () => setIsReadyForOverlay(false);
    }),
  );
}
