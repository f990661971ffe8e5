import { setFulfillmentTimeAction } from '@corvane/core';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { logPickUpTime } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_STORE_INFO_ALERT_ENABLED } from '../../../config/features/checkout';
import { useChooseTime } from '../../../hooks/time/useChooseTime';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { useTimeslots } from '../../../hooks/time/useTimeslots';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isStoreOpen } from '../../../utils/hours/isStoreOpen';
import { closedReasonText } from '../../../utils/stores/closedReasonText';
import type { CheckoutPricing } from '../pricing/useCheckoutPricing';
import { useValidateSelectedTime } from './useValidateSelectedTime';

export type CheckoutTime = ReturnType<typeof useCheckoutTime>;

function useTimeToasts(isRejected: boolean, isUnavailable: boolean, { isBusy, showsErrorPage }: CheckoutPricing) {
  const showErrorToast = useEventCallback(useValidateSelectedTime().showErrorToast);

  // This short toast is for Mervos. At the other brands, the lasting toast below usually replaces it at once.
  useEffect(() => {
    if (isRejected) showToast(t('checkout.chooseAnotherTime'), EToastTypes.ERROR);
  }, [isRejected]);

  // Mervos shows a banner instead of the lasting toast.
  const showsToast = isUnavailable && !isBusy && !showsErrorPage && !isBrandIn(CHECKOUT_STORE_INFO_ALERT_ENABLED);
  useEffect(() => (showsToast ? showErrorToast() : undefined), [showsToast, showErrorToast]);
}

export function useCheckoutTime(pricing: CheckoutPricing, showAsapTime?: boolean) {
  const dispatch = useAppDispatch();
  const { time, status, asapTime } = useTimeDependentSelector(select.checkout.orderTime);
  const promisedTime = useAppSelector(select.tally.promisedTime);
  const minutesUntilReady = useTimeDependentSelector(select.tally.minutesUntilReady);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const storeZone = useAppSelector(select.user.storeTimezone);
  const slots = useTimeslots();
  const { chooseTime, chooseDay } = useChooseTime();
  const { timeValidationErrorMessage, locationClosedForSelectedDateMessage } = useValidateSelectedTime();

  const { timeValidationError, locationFacilityValidationError } = pricing.error?.meta ?? {};
  const isOpenThen = useTimeDependentSelector((state) =>
    isStoreOpen(select.user.store(state), select.checkout.fulfillmentTime(state)),
  );
  // If the back end reports "closed" within the opening hours, the restaurant is probably offline.
  const isStopped = !!locationFacilityValidationError && isOpenThen;
  const whyClosed = useTimeDependentSelector(select.user.closedReason) ?? (isStopped ? 'offline' : undefined);
  // With the status `missing`, the customer must choose a time anyway.
  const isRejected = !!timeValidationError && status !== 'missing';
  /** With the status `lost`, the restaurant no longer offers the scheduled time. */
  const isUnavailable = status === 'lost' || isRejected;
  useTimeToasts(isRejected, isUnavailable, pricing);

  const isOrderingOff = useAppSelector(select.checkout.isOrderingDisabled);
  function describeProblem(): string | undefined {
    if (isOrderingOff) return t('onlineOrderingUnavailableModal.globalOrderUnavailableMessage');
    if (whyClosed) return closedReasonText(whyClosed);
    if (pricing.slowTimes.notice) return pricing.slowTimes.notice;
    if (locationFacilityValidationError) return locationClosedForSelectedDateMessage;
    if (isUnavailable) return status === 'asap' ? t('checkout.timeValidation.asapError') : timeValidationErrorMessage;
    if (status !== 'missing') return undefined;
    return isDelivery ? t('checkout.deliveryTimeMissing') : t('checkout.storeClosed');
  }
  const problem = describeProblem();
  const isWaiting = !!problem && problem === pricing.slowTimes.notice;
  const isAllServed = useTimeDependentSelector(
    (state) => select.bag.productIdsNotServedAtOrderTime(state).length === 0,
  );
  const canWait = useTimeDependentSelector((state) => !isAllServed && select.bag.isServedAtSomeTime(state));
  const hasUnservedDish = !problem && !isAllServed;
  const notServedText = canWait ? t('checkout.notServedThen') : t('checkout.notServedAtAnyTime');

  // Without this, choosing the same time again wouldn't retry a failed price request.
  const requestPriceAgain = () => !pricing.isPriced && pricing.priceAgain();

  return {
    ...slots,
    // For an ASAP order, show the time that the price response promises.
    time: (status === 'asap' && pricing.isPriced && promisedTime) || time,
    status,
    asapTime,
    minutesUntilReady,
    showAsapTime,
    isUnavailable,
    whyClosed,
    /** `undefined` if the order is possible. */
    problem: hasUnservedDish ? notServedText : problem,
    /** True if `problem` only says that the restaurant's times take long to load. */
    isWaiting,
    /** `undefined` if nothing takes long, and for some seconds after each call. */
    loadAgain: pricing.slowTimes.canLoadAgain ? pricing.slowTimes.loadTimes : undefined,
    /** True if the only problem is a dish that isn't served at this time. */
    hasUnservedDish,

    /** If the chosen time equals `asapTime`, selects "ASAP" instead. */
    chooseTime(entry: string) {
      chooseTime(entry);
      logPickUpTime(entry, storeZone);
      requestPriceAgain();
    },
    /** Selects the slot even if it equals `asapTime`. */
    schedule(slot: string) {
      dispatch(setFulfillmentTimeAction(slot));
      logPickUpTime(slot, storeZone);
      requestPriceAgain();
    },
    chooseDay(day: Date) {
      chooseDay(day);
      requestPriceAgain();
    },
  };
}
