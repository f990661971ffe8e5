import { ECheckoutFixedCacheKeys, isRejectedOrBlocked } from '@corvane/core';
import { EReason, useIsCheckoutAvailable } from '../../hooks/stores/useIsCheckoutAvailable';
import { useSlowTimeSlots } from '../../hooks/time/useSlowTimeSlots';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/** `undefined` if a retry wouldn't help. `loadTimes` is missing for some seconds after each retry. */
export function useRetryTimeSlots(): { problem: string; loadTimes?: () => void } | undefined {
  const { reason } = useIsCheckoutAvailable();
  const [, { error, isLoading }] = useGetTimeSlotsMutation({
    fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT,
  });
  const { notice, canLoadAgain, loadTimes } = useSlowTimeSlots(isLoading);
  // If the back end has rejected the request, a retry would probably fail, too.
  const canRetry = !!notice || (!!error && !isRejectedOrBlocked(error));
  if (reason !== EReason.noTimeslots || !canRetry) return undefined;
  return {
    problem: notice ?? t('bag.timesNotLoaded'),
    loadTimes: canLoadAgain || !isLoading ? loadTimes : undefined,
  };
}
