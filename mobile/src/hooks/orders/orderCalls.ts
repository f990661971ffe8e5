import { ECancelOrderFixedCacheKey, EGetOrdersFixedCacheKey, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { refreshOrders } from '../../store/listeners/order/refreshOrders';

const { useCancelOrderMutation, useGetOrdersMutation } = queryApi.hooks;

const HISTORY_CALL = { fixedCacheKey: EGetOrdersFixedCacheKey.DEFAULT };

/** All screens share this loading state. Silent refetches don't change it. */
export const useOrderHistoryCall = () => useGetOrdersMutation(HISTORY_CALL)[1];

/** With `isSilent`, home and the order details show no loader. */
export function useRefreshOrders() {
  const store = useStore<StoreState>();
  return useEventCallback(({ isSilent = false } = {}) =>
    refreshOrders(queryApi, store, isSilent ? undefined : HISTORY_CALL),
  );
}

/** Also true while an order is being cancelled from another screen. */
export function useIsCancellingOrder(): boolean {
  const [, { isLoading }] = useCancelOrderMutation({ fixedCacheKey: ECancelOrderFixedCacheKey.DEFAULT });
  return isLoading;
}
