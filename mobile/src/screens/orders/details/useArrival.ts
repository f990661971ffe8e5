import { apptentiveEngageOrderPlaced, type OrderRecord, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import type { RouteParams } from '../../../config/navigation/routeParams';
import { queryApi, slices } from '../../../store/appStore';
import { select } from '../../../store/select/select';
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
export function useArrival(params: RouteParams['ORDER_DETAILS']) {
  const appStore = useStore<StoreState>();

  useFocusEffect(
    useEventCallback(() => {
      setIsReadyForOverlay(true);
      void apptentiveEngageOrderPlaced();
      return () => setIsReadyForOverlay(false);
    }),
  );

  const endReorder = useEffectEvent(() => {
    if (params.isOrderHistory || !select.bag.isReorderFlow(appStore.getState())) return;
    appStore.dispatch(slices.bag.actions.setIsReorderFlow(false));
  });
  useEffect(() => endReorder(), []);
}
