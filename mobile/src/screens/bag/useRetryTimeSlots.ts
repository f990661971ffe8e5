import { ECheckoutFixedCacheKeys, isRejectedOrBlocked, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { useIsLongWait } from '../../hooks/app/useIsLongWait';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/** `undefined` if a retry wouldn't help. */
export function useRetryTimeSlots(): { problem: string; loadTimes: () => void } | undefined {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const { reason } = useIsCheckoutAvailable();
  const [, { error, isLoading }] = useGetTimeSlotsMutation({
    fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT,
  });
  const isLongWait = useIsLongWait(isLoading);
  // If the back end has rejected the request, a retry would probably fail, too.
  const canRetry = isLongWait || (!!error && !isRejectedOrBlocked(error));
  if (reason !== EReason.noTimeslots || !canRetry) return undefined;
  return {
    problem: isLongWait ? t('checkout.waitingForTimes') : t('bag.timesNotLoaded'),
    loadTimes: () => loadTimeSlots(queryApi, dispatch, getState()),
  };
}
