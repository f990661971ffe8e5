import { getBagDiscount } from '@corvane/core';
import { useEffectAfterMount, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useWhenBack } from '../../../hooks/app/useWhenBack';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useKeepPriceCurrent } from './useKeepPriceCurrent';

const { requestNewPrice, cleanTallyResponse } = slices.tally.actions;

export type CheckoutPricing = ReturnType<typeof useCheckoutPricing>;

/** The price of the order in checkout, or why there is none. */
export function useCheckoutPricing() {
  const dispatch = useAppDispatch();
  const { requestId, isSettled, error } = useAppSelector(select.tally.data);
  const isPriced = useSelectorAsTimePasses(select.tally.isPriced);
  const isOnlyRenewed = useSelectorAsTimePasses(
    (state) => select.tally.hasTotal(state) && select.tally.hasSeenPrice(state),
  );

  const priceAgain = useEventCallback(() => void dispatch(requestNewPrice()));

  // A call that was under way when the phone fell asleep would fail soon after the return. A payment waits for its own.
  const isAsking = !!requestId && !isSettled;
  const isBeingPaid = useAppSelector(select.order.isBeingPaid);
  const isDiscountAutomatic = useAppSelector(select.bag.isDiscountAutomatic);
  useWhenBack(priceAgain, { isNeeded: () => isAsking && !isBeingPaid, isAwaited: () => true });

  // The hours of an automatic discount begin and end while checkout covers the bag. A payment keeps the prices it began with.
  const offersOfTheHour = useSelectorAsTimePasses(select.bag.offersOfTheHour);
  useEffectAfterMount(() => {
    if (isDiscountAutomatic && !isBeingPaid) dispatch(getBagDiscount());
  }, [offersOfTheHour]);

  // Prices of an earlier visit are forgotten, and so are its errors.
  useEffect(() => {
    dispatch(cleanTallyResponse());
    return () => void dispatch(cleanTallyResponse());
  }, [dispatch]);
  const needsPrice = useKeepPriceCurrent();

  const isBusy = needsPrice || isAsking;
  const isAboutTime = !!error?.meta?.timeValidationError || !!error?.meta?.locationFacilityValidationError;
  const showsErrorPage = !!error && !isAboutTime;
  const [hasFailed, setHasFailed] = useState(false);
  if (!isBusy && hasFailed !== showsErrorPage) setHasFailed(showsErrorPage);

  return {
    priceAgain,
    isBusy,
    /** A new quarter of an hour interrupts nobody who fills in checkout. Whoever has pressed "Try again" waits for it. */
    showsLoader: isBusy && (hasFailed || !isOnlyRenewed),
    isPriced: isPriced && !isBusy,
    error,
    /** A refused time is mended in the time section, so the sections stay. */
    showsErrorPage,
  };
}
