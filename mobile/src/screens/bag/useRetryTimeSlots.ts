import { ECheckoutFixedCacheKeys, isRejectedOrBlocked, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/** Returns a press handler that loads the restaurant's time slots again, or `undefined` if a retry wouldn't help. */
export function useRetryTimeSlots(): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { reason } = useIsCheckoutAvailable();
  const [, { error }] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  // If the back end has rejected the request, a retry would probably fail, too. After a lost connection, a retry can
  // help.
  if (reason !== EReason.noTimeslots || !error || isRejectedOrBlocked(error)) return undefined;
  return () => loadTimeSlots(queryApi, dispatch, getState());
}
