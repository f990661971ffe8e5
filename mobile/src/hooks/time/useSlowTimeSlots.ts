import { ECheckoutFixedCacheKeys, type StoreState } from '@corvane/core';
import { useStore } from 'react-redux';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { loadTimeSlots } from '../../store/listeners/checkout/loadTimeSlots';
import { select } from '../../store/select/select';
import { useIsLongWait } from '../app/useIsLongWait';

const { useGetTimeSlotsMutation } = queryApi.hooks;

/** For a restaurant whose time slots take long to load. */
export function useSlowTimeSlots(isWaiting: boolean) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const [, { requestId }] = useGetTimeSlotsMutation({ fixedCacheKey: ECheckoutFixedCacheKeys.GET_TIME_SLOTS_DEFAULT });
  const isDelivery = useAppSelector(select.user.isDelivery);
  const slowText = isDelivery ? t('checkout.slowDeliveryTimes') : t('checkout.slowPickupTimes');
  return {
    /** `undefined` during the first five seconds. */
    notice: useIsLongWait(isWaiting) ? slowText : undefined,
    /** False for five seconds after `loadTimes`, because each request has another id. */
    canLoadAgain: useIsLongWait(isWaiting && (requestId ?? true)),
    /** Earlier requests continue, and the first response counts. */
    loadTimes: () => loadTimeSlots(queryApi, dispatch, getState()),
  };
}
