import { ECancelOrderFixedCacheKey, EGetOrdersFixedCacheKey } from '@corvane/core';
import { queryApi } from '../../store/appStore';

const { useCancelOrderMutation, useGetOrdersMutation } = queryApi.hooks;

/** The history call, whose state all screens share. */
export const useOrderHistoryCall = () => useGetOrdersMutation({ fixedCacheKey: EGetOrdersFixedCacheKey.DEFAULT });

/** Whether a cancellation is under way, wherever it was started. */
export function useIsCancelling(): boolean {
  const [, { isLoading }] = useCancelOrderMutation({ fixedCacheKey: ECancelOrderFixedCacheKey.DEFAULT });
  return isLoading;
}
