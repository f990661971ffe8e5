import { ECheckoutFixedCacheKeys, ENextAvailableTimeslotCacheKey, isRejectedOrBlocked } from '@corvane/core';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { closedReasonText } from '../../utils/stores/closedReasonText';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';
import { EReason, useIsCheckoutAvailable } from './useIsCheckoutAvailable';
import { useStoreOpenStatus } from './useStoreOpenStatus';

/** Not every brand shows all of these banners. */
export type StoreBannerState = {
  showBanner: boolean;
  showNoTimeslotsBanner: boolean;
  /** True if the store takes no ASAP orders now, but takes orders for later. */
  shouldShowStoreClosedBanner: boolean;
  bannerText: string;
};

const { useGetNextAvailableTimeSlotMutation, useGetTimeSlotsMutation } = queryApi.hooks;

const mayStillSucceed = ({ isLoading, error }: { isLoading: boolean; error?: unknown }) =>
  isLoading || (!!error && !isRejectedOrBlocked(error));

export function useStoreBanner(): StoreBannerState {
  const { isAvailable, reason } = useIsCheckoutAvailable();
  const store = useAppSelector(select.user.store);
  const whyClosed = useTimeDependentSelector(select.user.closedReason);
  const isOpen = useStoreOpenStatus();
  const [, timesCall] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  const [, nextTimeCall] = useGetNextAvailableTimeSlotMutation({
    fixedCacheKey: ENextAvailableTimeslotCacheKey.DEFAULT,
  });

  const pickupText = store?.orderAheadAvailable ? t('banner.secondary') : t('banner.primary');
  const showBanner = !isAvailable && reason !== EReason.noTimeslots;
  return {
    showBanner,
    showNoTimeslotsBanner:
      (!!store && !!whyClosed && !showBanner) ||
      (reason === EReason.noTimeslots && !mayStillSucceed(timesCall)) ||
      (reason === EReason.noNextAvailableTimeslot && !mayStillSucceed(nextTimeCall)),
    shouldShowStoreClosedBanner: !!store && !isOpen && isAvailable && !whyClosed,
    bannerText: reason === EReason.deliveryDisabled && whyClosed ? closedReasonText(whyClosed) : pickupText,
  };
}
