import { setFulfillmentTimeAction } from '@corvane/core';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { logPickUpTime } from '../../../analytics/events/fulfillment';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_STORE_INFO_ALERT_ENABLED } from '../../../config/features/checkout';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { useChooseTime } from '../../../hooks/time/useChooseTime';
import { useTimeslots } from '../../../hooks/time/useTimeslots';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isStoreOpen } from '../../../utils/hours/isStoreOpen';
import { whyClosedText } from '../../../utils/stores/whyClosedText';
import type { CheckoutPricing } from '../pricing/useCheckoutPricing';
import { useValidateSelectedTime } from './useValidateSelectedTime';

export type CheckoutTime = ReturnType<typeof useCheckoutTime>;

/** The toasts that tell of a time that can't be ordered for. */
function useTimeToasts(isRefused: boolean, isGone: boolean, { isBusy, showsErrorPage }: CheckoutPricing) {
  const showErrorToast = useEventCallback(useValidateSelectedTime().showErrorToast);

  useEffect(() => {
    if (isRefused) showToast(t('checkout.chooseAnotherTime'), EToastTypes.ERROR);
  }, [isRefused]);

  const showsToast = isGone && !isBusy && !showsErrorPage && !isBrandIn(CHECKOUT_STORE_INFO_ALERT_ENABLED);
  useEffect(() => (showsToast ? showErrorToast() : undefined), [showsToast, showErrorToast]);
}

/** The times on offer, the order's own, what is wrong with it, and how to choose another. */
export function useCheckoutTime(pricing: CheckoutPricing, showAsapTime?: boolean) {
  const dispatch = useAppDispatch();
  const { time, status, asapTime } = useSelectorAsTimePasses(select.checkout.chosenTime);
  const promisedTime = useAppSelector(select.tally.promisedTime);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const storeZone = useAppSelector(select.user.storeTimezone);
  const slots = useTimeslots();
  const { chooseTime, chooseDay } = useChooseTime();
  const { timeValidationErrorMessage, locationClosedForSelectedDateMessage } = useValidateSelectedTime();

  const { timeValidationError, locationFacilityValidationError } = pricing.error?.meta ?? {};
  const isOpenThen = useSelectorAsTimePasses((state) =>
    isStoreOpen(select.user.store(state), select.checkout.fulfillmentTime(state)),
  );
  const isStopped = !!locationFacilityValidationError && isOpenThen;
  // The back end knows that a restaurant has stopped taking orders before its record says so.
  const whyClosed = useSelectorAsTimePasses(select.user.whyNoOrders) ?? (isStopped ? 'offline' : undefined);
  // While a time is missing, nobody has chosen the one that was refused.
  const isRefused = !!timeValidationError && status !== 'missing';
  /** The restaurant no longer offers the scheduled time, or the back end has refused the order's. */
  const isGone = status === 'lost' || isRefused;
  useTimeToasts(isRefused, isGone, pricing);

  const isOrderingOff = useAppSelector(select.checkout.isOrderingOff);
  function describeProblem(): string | undefined {
    if (isOrderingOff) return t('onlineOrderingUnavailableModal.globalOrderUnavailableMessage');
    if (whyClosed) return whyClosedText(whyClosed);
    if (locationFacilityValidationError) return locationClosedForSelectedDateMessage;
    if (isGone) return status === 'asap' ? t('checkout.timeValidation.asapError') : timeValidationErrorMessage;
    if (status !== 'missing') return undefined;
    return isDelivery ? t('checkout.deliveryTimeMissing') : t('checkout.storeClosed');
  }
  const problem = describeProblem();
  const isAllServed = useSelectorAsTimePasses((state) => select.bag.productsNotSoldAtChosenTime(state).length === 0);
  const canWait = useSelectorAsTimePasses((state) => !isAllServed && select.bag.isServedAtOtherTime(state));
  const isNotServed = !problem && !isAllServed;
  const notServedText = canWait ? t('checkout.notServedThen') : t('checkout.notServedAtAnyTime');

  // After a refusal, the same time may be chosen again.
  const askAgain = () => !pricing.isPriced && pricing.priceAgain();

  return {
    ...slots,
    // The price of an order for as soon as possible comes with the time that the kitchen promises.
    time: (status === 'asap' && pricing.isPriced && promisedTime) || time,
    status,
    asapTime,
    showAsapTime,
    isGone,
    whyClosed,
    /** Why the order can't be placed for its time. */
    problem: isNotServed ? notServedText : problem,
    /** Nothing is wrong but that a dish has other hours. */
    isNotServed,

    /** Takes an entry of the time field or "ASAP". */
    chooseTime(entry: string) {
      chooseTime(entry);
      logPickUpTime(entry, storeZone);
      askAgain();
    },
    schedule(slot: string) {
      dispatch(setFulfillmentTimeAction(slot));
      logPickUpTime(slot, storeZone);
      askAgain();
    },
    chooseDay(day: Date) {
      chooseDay(day);
      askAgain();
    },
  };
}
