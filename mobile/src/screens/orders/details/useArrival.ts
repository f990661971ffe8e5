import { apptentiveEngageOrderPlaced, type OrderRecord, type RootState, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { mParticlePurchase } from '../../../analytics/customerData/commerceEvents';
import { setIsReadyForOverlay } from '../../../analytics/rokt/roktPlacements';
import type { AppParamList } from '../../../config/navigation/routeParams';
import { queryApi, slices } from '../../../store/appStore';
import { select } from '../../../store/select/select';
import { orderIdOf, stageOf } from '../../../utils/orders/orderFacts';
import { updateItemPricesWithDiscounts } from '../../../utils/updateItemPricesWithDiscounts';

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

const reportPurchase = (state: RootState, order: OrderRecord) =>
  void mParticlePurchase({
    store_id: select.user.storeId(state),
    store_name: select.user.storeName(state),
    productData: updateItemPricesWithDiscounts(order.items, order.discounts),
    disableMParticle: select.applicationConfig.configSelector(state).disableMParticle,
    total: order.total ?? 0,
    orderId: orderIdOf(order),
    allProducts: select.menu.products(state),
  });

/** Tells the partner offers, the feedback service and the customer-data service that the order is on screen. */
export function useArrival(order: OrderRecord, params: AppParamList['ORDER_DETAILS']) {
  const appStore = useStore<StoreState>();
  const hasBeenSeen = useRef(false);

  useFocusEffect(
    useEventCallback(() => {
      const state = appStore.getState();
      setIsReadyForOverlay(true);
      void apptentiveEngageOrderPlaced();
      // Coming back to the tab is no second purchase.
      if (!hasBeenSeen.current && params.isFromPaymentConfirmation && select.user.storeId(state)) {
        reportPurchase(state, order);
      }
      hasBeenSeen.current = true;
      return () => setIsReadyForOverlay(false);
    }),
  );

  const endReorder = useEffectEvent(() => {
    if (params.isOrderHistory || !select.bag.isReorderFlow(appStore.getState())) return;
    appStore.dispatch(slices.bag.actions.setIsReorderFlow(false));
  });
  useEffect(() => endReorder(), []);
}
