import { apptentiveEngageOrderPlaced, type OrderRecord } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import { queryApi } from '../../../store/appStore';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';

const { useLazyGetOrderInfoQuery } = queryApi.hooks;

/** Fetches the order's status and lines whenever the customer comes to it, and at a pull. Nothing polls. */
export function useOrderInfo(order: OrderRecord) {
  const [getOrderInfo, { isFetching }] = useLazyGetOrderInfoQuery();
  const [hasPulled, setHasPulled] = useState(false);

  function load(isPull: boolean) {
    // A finished order no longer changes.
    if (stageOf(order) !== 'inProgress') return;
    setHasPulled(isPull);
    void getOrderInfo({ orderId: orderIdOf(order) });
  }

  useFocusEffect(useEventCallback(() => load(false)));

  // On arrival the spinner would cover the headline, so only a pull shows it.
  return { isFetching: isFetching && hasPulled, refresh: () => load(true) };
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
