import { apptentiveEngageOrderPlaced, type OrderRecord } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import { queryApi } from '../../../store/appStore';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';

const { useLazyGetOrderInfoQuery } = queryApi.hooks;

/** Fetches the order's status and lines on arrival and at a pull. Nothing polls. */
export function useOrderInfo(order: OrderRecord) {
  const [getOrderInfo, { isFetching }] = useLazyGetOrderInfoQuery();
  const [hasPulled, setHasPulled] = useState(false);
  const orderId = orderIdOf(order);

  useEffect(() => {
    void getOrderInfo({ orderId });
  }, [getOrderInfo, orderId]);

  function refresh() {
    if (stageOf(order) === 'fulfilled') return;
    setHasPulled(true);
    void getOrderInfo({ orderId });
  }

  // On arrival the spinner would cover the headline, so only a pull shows it.
  return { isFetching: isFetching && hasPulled, refresh };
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
