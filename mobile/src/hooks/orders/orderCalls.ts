import { ECancelOrderFixedCacheKey, EGetOrdersFixedCacheKey, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { refreshOrders } from '../../store/listeners/order/refreshOrders';

const { useCancelOrderMutation, useGetOrdersMutation } = queryApi.hooks;

const HISTORY_CALL = { fixedCacheKey: EGetOrdersFixedCacheKey.DEFAULT };

/**
 * Returns the loading state of the order history, which all screens share. Silent refetches don't change this state.
 */
export const useOrderHistoryCall = () => useGetOrdersMutation(HISTORY_CALL)[1];

/** Returns a function that refetches the orders. With `isSilent`, home and the order details show no loader. */
export function useRefreshOrders() {
  const store = useStore<StoreState>();
  return useEventCallback(({ isSilent = false } = {}) =>
    refreshOrders(queryApi, store, isSilent ? undefined : HISTORY_CALL),
  );
}

/** True while an order is being cancelled, even if the customer started this on another screen. */
export function useIsCancellingOrder(): boolean {
  const [, { isLoading }] = useCancelOrderMutation({ fixedCacheKey: ECancelOrderFixedCacheKey.DEFAULT });
  return isLoading;
}
