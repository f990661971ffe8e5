import { getBagDiscount } from '@corvane/core';
import { useEffectAfterMount, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useReloadOnReturn } from '../../../hooks/app/useReloadOnReturn';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useKeepPriceCurrent } from './useKeepPriceCurrent';

const { requestNewPrice, cleanTallyResponse } = slices.tally.actions;

/** Whether checkout has a current price, is loading one, or has failed to load it. */
export type CheckoutPricing = ReturnType<typeof useCheckoutPricing>;

/**
 * Keeps the price of the order in checkout current. Returns whether the price is current, is loading or has failed to
 * load.
 */
export function useCheckoutPricing() {
  const dispatch = useAppDispatch();
  const { requestId, isSettled, error } = useAppSelector(select.tally.data);
  const isPriced = useTimeDependentSelector(select.tally.hasCurrentPrice);
  const hasSeenPrice = useTimeDependentSelector(
    (state) => select.tally.hasTotal(state) && select.tally.hasSeenPrice(state),
  );

  const priceAgain = useEventCallback(() => void dispatch(requestNewPrice()));

  // If the customer leaves the app during a pricing call, start a new call when they return. The old one may fail,
  // because the phone was asleep. Don't do this during a payment, which retries its own pricing call.
  const isPricing = !!requestId && !isSettled;
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const isDiscountAutomatic = useAppSelector(select.bag.hasAutomaticDiscounts);
  useReloadOnReturn(priceAgain, { isNeeded: () => isPricing && !isBeingPaid, isAwaited: () => true });

  // This value changes when an offer with limited hours becomes valid or invalid. Then load the automatic discount
  // again, but not during a payment, because the price must not change then.
  const offersOfTheHour = useTimeDependentSelector(select.bag.offerIdsWithinHours);
  useEffectAfterMount(() => {
    if (isDiscountAutomatic && !isBeingPaid) dispatch(getBagDiscount());
  }, [offersOfTheHour]);

  // Delete the prices and errors of an earlier visit.
  useEffect(() => {
    dispatch(cleanTallyResponse());
    return () => void dispatch(cleanTallyResponse());
  }, [dispatch]);
  const needsPrice = useKeepPriceCurrent();

  const isBusy = needsPrice || isPricing;
  const isAboutTime = !!error?.meta?.timeValidationError || !!error?.meta?.locationFacilityValidationError;
  const showsErrorPage = !!error && !isAboutTime;
  const [hasFailed, setHasFailed] = useState(false);
  if (!isBusy && hasFailed !== showsErrorPage) setHasFailed(showsErrorPage);

  return {
    priceAgain,
    isBusy,
    /** True while checkout must show a loader. An expired price, for example, is renewed without one. */
    showsLoader: isBusy && (hasFailed || !hasSeenPrice),
    isPriced: isPriced && !isBusy,
    error,
    /**
     * True if an error page must replace checkout's sections. False if only the order's time was rejected, because the
     * customer can choose another one in the time section.
     */
    showsErrorPage,
  };
}
