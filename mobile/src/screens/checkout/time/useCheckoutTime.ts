import { EOrderOption, EPickupType, isSameInstant, setFulfillmentTimeAction } from '@corvane/core';
import { EToastTypes, hideToast, showToast, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { logPickUpTime } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ECheckoutInputs } from '../../../config/constants/checkout';
import { EStoreStatus, TIME_FORMAT } from '../../../config/constants/time';
import { CHECKOUT_STORE_INFO_ALERT_ENABLED } from '../../../config/features/checkout';
import { BRANDS_WITH_ASAP_TIMESLOTS } from '../../../config/features/hours';
import { useStoreOpenStatus } from '../../../hooks/stores/useStoreOpenStatus';
import { usePickupTimeDependencies } from '../../../hooks/time/usePickupTimeDependencies';
import { useTimeslots } from '../../../hooks/time/useTimeslots';
import { useValidateSelectedTime } from '../../../hooks/time/useValidateSelectedTime';
import { useStoreWorkingSchedule } from '../../../hooks/useStoreWorkingSchedule';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { updatedSelectedDateTime } from '../../../utils/hours/chosenTime';
import { getTimesFilter } from '../../../utils/hours/getTimesFilter';
import type { Instant } from '../../../utils/hours/zonedTime';
import type { CheckoutPricing } from '../pricing/useCheckoutPricing';

const { setAsapStatus, setPickUpType } = slices.checkout.actions;

export type CheckoutTime = ReturnType<typeof useCheckoutTime>;

/** Keeps the flag that says that the chosen time can't be ordered for, and the toasts that tell of it. */
function useTimeError({ error, isBusy, showsErrorPage }: CheckoutPricing) {
  const dispatch = useAppDispatch();
  const validation = useValidateSelectedTime();
  const showErrorToast = useEventCallback(validation.showErrorToast);
  const clearError = useEventCallback(validation.resetValidationError);

  // The flag is stored with the bag, so it may be left from an earlier visit.
  useEffect(() => clearError(), [clearError]);

  useEffect(() => {
    if (!error?.meta?.timeValidationError) return;
    showToast(t('checkout.chooseAnotherTime'), EToastTypes.ERROR);
    dispatch(slices.bag.actions.checkoutInputChange({ name: ECheckoutInputs.FULFILLMENT_TIME_ERROR, value: true }));
  }, [dispatch, error]);

  const showsToast = validation.selectedTimeSurpassed && !isBusy && !showsErrorPage;
  useEffect(() => {
    if (!showsToast || isBrandIn(CHECKOUT_STORE_INFO_ALERT_ENABLED)) return;
    showErrorToast();
    return isBrandIn(BRAND_IDS.Nobix) ? undefined : hideToast;
  }, [showsToast, showErrorToast]);

  return validation;
}

/** The times on offer, the chosen one, what is wrong with it, and how to choose another. */
export function useCheckoutTime(pricing: CheckoutPricing, showAsapTime?: boolean) {
  const dispatch = useAppDispatch();
  const store = useAppSelector(select.user.store);
  const storeZone = useAppSelector(select.user.storeTimezone);
  const time = useAppSelector(select.checkout.fulfillmentTime);
  const orderOption = useAppSelector(select.user.orderOption);
  const slots = useTimeslots();
  const validation = useTimeError(pricing);
  const isStoreOpen = useStoreOpenStatus();
  const { storeStatus } = useStoreWorkingSchedule({ store });
  const { times, timeslots, timezone, currentTime } = slots;
  const { showFutureOrder, isAsap } = usePickupTimeDependencies({
    time,
    timeslots,
    timezone,
    currentTime,
    showAsapTime,
    timeFormat: TIME_FORMAT,
  });

  const hasAsapSlot = isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS);
  useEffect(() => {
    if (hasAsapSlot) dispatch(setAsapStatus(isAsap));
  }, [dispatch, hasAsapSlot, isAsap]);

  // Only the store list sets a pickup type, and a store can also come from a link or from the last run.
  const lacksType = !useAppSelector(select.checkout.pickupType);
  useEffect(() => {
    if (hasAsapSlot && lacksType) dispatch(setPickUpType(EPickupType.ASAP));
  }, [dispatch, hasAsapSlot, lacksType]);

  function choose(chosen: string) {
    slots.resetSelectedTimeExpiration();
    validation.resetValidationError();
    // A delivery has no cards that set the pickup type, which decides whether the order is sent as ASAP.
    if (hasAsapSlot && orderOption === EOrderOption.DELIVERY) {
      const isEarliest = isStoreOpen && isSameInstant(chosen, times.find(getTimesFilter('', timezone)));
      dispatch(setPickUpType(isEarliest ? EPickupType.ASAP : EPickupType.SCHEDULE_FOR_LATER));
    }
    dispatch(setFulfillmentTimeAction(chosen));
    // After a refusal, the same time may be chosen again.
    if (!pricing.isPriced) pricing.priceAgain();
  }

  function onTimeSelect(chosen: string) {
    choose(chosen);
    logPickUpTime(chosen, storeZone);
  }

  function onDateSelect(date: Instant) {
    choose(updatedSelectedDateTime(date, time, store, showFutureOrder, times));
  }

  const isClosedOnDate = !!pricing.error?.meta?.locationFacilityValidationError || slots.isNoTimeslotsAvailable;

  return {
    ...slots,
    time,
    showAsapTime,
    isClosedOnDate,
    isClosedNow: !isStoreOpen || !!storeStatus?.includes(EStoreStatus.CLOSED_NOW),
    /** The back end or the check before paying has refused the time. */
    isRefused: validation.selectedTimeSurpassed,
    showError: validation.selectedTimeSurpassed || slots.isSelectedTimeExpired || isClosedOnDate,
    errorMessage: isClosedOnDate
      ? validation.locationClosedForSelectedDateMessage
      : validation.timeValidationErrorMessage,
    validateSelectedTime: validation.validateSelectedTimeMiddleware,
    onTimeSelect,
    onDateSelect,
  };
}
