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

/** The order's time, the times to choose from, and the functions that change the time. */
export type CheckoutTime = ReturnType<typeof useCheckoutTime>;

function useTimeToasts(isRejected: boolean, isUnavailable: boolean, { isBusy, showsErrorPage }: CheckoutPricing) {
  const showErrorToast = useEventCallback(useValidateSelectedTime().showErrorToast);

  // This short toast is for Mervos. At the other brands, the lasting toast below usually replaces it at once.
  useEffect(() => {
    if (isRejected) showToast(t('checkout.chooseAnotherTime'), EToastTypes.ERROR);
  }, [isRejected]);

  // Don't show the lasting toast at Mervos, which shows a banner instead.
  const showsToast = isUnavailable && !isBusy && !showsErrorPage && !isBrandIn(CHECKOUT_STORE_INFO_ALERT_ENABLED);
  useEffect(() => (showsToast ? showErrorToast() : undefined), [showsToast, showErrorToast]);
}

/**
 * Returns the order's time, the times to choose from, the problem with the time, and functions to choose another time.
 */
export function useCheckoutTime(pricing: CheckoutPricing, showAsapTime?: boolean) {
  const dispatch = useAppDispatch();
  const { time, status, asapTime } = useTimeDependentSelector(select.checkout.chosenTime);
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
  // True if the back end reports "closed" for a time within the opening hours. The restaurant is probably offline then.
  const isStopped = !!locationFacilityValidationError && isOpenThen;
  const whyClosed = useTimeDependentSelector(select.user.closedReason) ?? (isStopped ? 'offline' : undefined);
  // True if the back end has rejected the order's time. Always false if the customer must choose a time anyway
  // (`missing`).
  const isRejected = !!timeValidationError && status !== 'missing';
  /** True if the restaurant no longer offers the scheduled time, or if the back end has rejected the order's time. */
  const isUnavailable = status === 'lost' || isRejected;
  useTimeToasts(isRejected, isUnavailable, pricing);

  const isOrderingOff = useAppSelector(select.checkout.isOrderingDisabled);
  function describeProblem(): string | undefined {
    if (isOrderingOff) return t('onlineOrderingUnavailableModal.globalOrderUnavailableMessage');
    if (whyClosed) return closedReasonText(whyClosed);
    if (pricing.isShortOfTimes) return t('checkout.waitingForTimes');
    if (locationFacilityValidationError) return locationClosedForSelectedDateMessage;
    if (isUnavailable) return status === 'asap' ? t('checkout.timeValidation.asapError') : timeValidationErrorMessage;
    if (status !== 'missing') return undefined;
    return isDelivery ? t('checkout.deliveryTimeMissing') : t('checkout.storeClosed');
  }
  const problem = describeProblem();
  const isAllServed = useTimeDependentSelector(
    (state) => select.bag.productIdsNotServedAtOrderTime(state).length === 0,
  );
  const canWait = useTimeDependentSelector((state) => !isAllServed && select.bag.isServedAtSomeTime(state));
  const hasUnservedDish = !problem && !isAllServed;
  const notServedText = canWait ? t('checkout.notServedThen') : t('checkout.notServedAtAnyTime');

  // If the price is missing, requests it again. Without this, choosing the same time again wouldn't retry a failed
  // request.
  const requestPriceAgain = () => !pricing.isPriced && pricing.priceAgain();

  return {
    ...slots,
    // For an ASAP order, show the time that the back end promises. The price response contains this time.
    time: (status === 'asap' && pricing.isPriced && promisedTime) || time,
    status,
    asapTime,
    minutesUntilReady,
    showAsapTime,
    isUnavailable,
    whyClosed,
    /**
     * The message if the order isn't possible, for example because the restaurant is closed. `undefined` if there is no
     * problem.
     */
    problem: hasUnservedDish ? notServedText : problem,
    /** Loads the restaurant's times again. `undefined` if they don't take long. */
    loadAgain: pricing.isShortOfTimes ? pricing.priceAgain : undefined,
    /** True if the only problem is a dish that isn't served at this time. */
    hasUnservedDish,

    /** Selects "ASAP" or a time. If the chosen time equals `asapTime`, selects "ASAP" instead. */
    chooseTime(entry: string) {
      chooseTime(entry);
      logPickUpTime(entry, storeZone);
      requestPriceAgain();
    },
    /** For "Schedule for later": selects the slot, even if it equals `asapTime`. */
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
