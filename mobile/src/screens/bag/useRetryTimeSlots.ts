import { ECheckoutFixedCacheKeys, isRejectedOrBlocked, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/**
 * For an order that waits for times which failed to load, gives the press handler that asks for them again. Of a restaurant
 * that has none, or refuses to list them, the header speaks.
 */
export function useRetryTimeSlots(): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { reason } = useIsCheckoutAvailable();
  const [, { error }] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  if (reason !== EReason.noTimeslots || !error || isRejectedOrBlocked(error)) return undefined;
  return () => loadTimeSlots(queryApi, dispatch, getState());
}
