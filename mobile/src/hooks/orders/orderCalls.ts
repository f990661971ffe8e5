import { ECancelOrderFixedCacheKey, EGetOrdersFixedCacheKey, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { refreshOrders } from '../../store/listeners/order/refreshOrders';

const { useCancelOrderMutation, useGetOrdersMutation } = queryApi.hooks;

const HISTORY_CALL = { fixedCacheKey: EGetOrdersFixedCacheKey.DEFAULT };

/** The state of the history call, which all screens share. */
export const useOrderHistoryCall = () => useGetOrdersMutation(HISTORY_CALL)[1];

/** Loads the orders again. `useOrderHistoryCall` shows it, unless it is to go unnoticed. */
export function useRefreshOrders() {
  const store = useStore<StoreState>();
  return useEventCallback(({ isSilent = false } = {}) =>
    refreshOrders(queryApi, store, isSilent ? undefined : HISTORY_CALL),
  );
}

/** Whether a cancellation is under way, wherever it was started. */
export function useIsCancellingOrder(): boolean {
  const [, { isLoading }] = useCancelOrderMutation({ fixedCacheKey: ECancelOrderFixedCacheKey.DEFAULT });
  return isLoading;
}
