import { ECheckoutFixedCacheKeys, isRejectedOrBlocked, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/**
 * Returns a press handler that loads the restaurant's time slots again, if the order needs them and they failed to
 * load. Returns `undefined` if a retry wouldn't help: the restaurant has no time slots, or the back end rejects the
 * request. A banner at the top of the page tells the customer in these cases.
 */
export function useRetryTimeSlots(): (() => void) | undefined {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { reason } = useIsCheckoutAvailable();
  const [, { error }] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  if (reason !== EReason.noTimeslots || !error || isRejectedOrBlocked(error)) return undefined;
  return () => loadTimeSlots(queryApi, dispatch, getState());
}
