import { ECheckoutFixedCacheKeys, isRejectedOrBlocked, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/**
 * If the order needs the restaurant's time slots and they failed to load, returns a press handler that loads them
 * again. Otherwise returns `undefined`. Also returns `undefined` if the back end has rejected the request, because a
 * retry wouldn't help.
 */
export function useRetryTimeSlots(): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { reason } = useIsCheckoutAvailable();
  const [, { error }] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  if (reason !== EReason.noTimeslots || !error || isRejectedOrBlocked(error)) return undefined;
  return () => loadTimeSlots(queryApi, dispatch, getState());
}
