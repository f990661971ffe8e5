import { getBagDiscount } from '@corvane/core';
import { useEffectAfterMount, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useReloadOnReturn } from '../../../hooks/app/useReloadOnReturn';
import { useSlowTimeSlots } from '../../../hooks/time/useSlowTimeSlots';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useKeepPriceCurrent } from './useKeepPriceCurrent';

const { requestNewPrice, cleanTallyResponse } = slices.tally.actions;

/** The state of checkout's price, not the price itself. */
export type CheckoutPricing = ReturnType<typeof useCheckoutPricing>;

/** Also keeps the price current. */
export function useCheckoutPricing() {
  const dispatch = useAppDispatch();
  const { requestId, isSettled, error } = useAppSelector(select.tally.data);
  const isPriced = useTimeDependentSelector(select.tally.hasCurrentPrice);
  const hasSeenPrice = useTimeDependentSelector(
    (state) => select.tally.hasTotal(state) && select.tally.hasSeenPrice(state),
  );

  const priceAgain = useEventCallback(() => void dispatch(requestNewPrice()));

  const isPricing = !!requestId && !isSettled;
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const isDiscountAutomatic = useAppSelector(select.bag.hasAutomaticDiscounts);
  // The phone may have interrupted a pending price request. During a payment, `renewPrice` retries instead.
  useReloadOnReturn(priceAgain, { isNeeded: () => isPricing && !isBeingPaid, isAwaited: () => true });

  // An offer's hours can begin or end while checkout is open. During a payment, the price must not change.
  const offersOfTheHour = useTimeDependentSelector(select.bag.offerIdsWithinHours);
  useEffectAfterMount(() => {
    if (isDiscountAutomatic && !isBeingPaid) dispatch(getBagDiscount());
  }, [offersOfTheHour]);

  // Each visit to checkout must start without the old price and its errors.
  useEffect(() => {
    dispatch(cleanTallyResponse());
    return () => void dispatch(cleanTallyResponse());
  }, [dispatch]);
  const needsPrice = useKeepPriceCurrent();

  const isBusy = needsPrice || isPricing;
  // After a long wait for the time slots, remove the loader. The page then says what it waits for.
  const slowTimes = useSlowTimeSlots(useAppSelector(select.tally.isWaitingForTimes));

  const isAboutTime = !!error?.meta?.timeValidationError || !!error?.meta?.locationFacilityValidationError;
  const showsErrorPage = !!error && !isAboutTime;
  const [hadErrorPage, setHadErrorPage] = useState(false);
  if (!isBusy && hadErrorPage !== showsErrorPage) setHadErrorPage(showsErrorPage);

  return {
    priceAgain,
    isBusy,
    showsLoader: isBusy && !slowTimes.notice && (hadErrorPage || !hasSeenPrice),
    isPriced: isPriced && !isBusy,
    slowTimes,
    error,
    /** False for a rejected time or a closed restaurant, because checkout itself shows these problems. */
    showsErrorPage,
  };
}
