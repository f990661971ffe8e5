import { changeLocation, selectNextAvailableFulfillmentTime, useLoading } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePricing } from '../../../hooks/checkout/usePricing';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const LOCATION_CHANGE = [changeLocation.type];

export type CheckoutPricing = ReturnType<typeof useCheckoutPricing>;

/** Keeps the bag priced for the chosen store and, for a delivery, the chosen address. */
export function useCheckoutPricing() {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const { priceBag, resetPricing, hasStarted, isPricing, error } = usePricing();
  const locationChange = useLoading(LOCATION_CHANGE);
  const storeId = useAppSelector(select.user.storeId);
  const address = useAppSelector(select.user.deliveryAddressString);
  const hasLines = useAppSelector((state) => select.bag.itemsWithValidity(state).length > 0);
  const holdsPrice = useAppSelector(select.tally.isPriced);
  const lacksTime = useAppSelector(
    (state) => select.checkout.getBrandsWithTimeSlots(state) && !select.checkout.fulfillmentTime(state),
  );

  const forgetPrice = useEventCallback(() => {
    dispatch(slices.tally.actions.cleanTallyResponse());
    resetPricing();
  });

  const startPricing = useEventCallback(() => {
    if (lacksTime) dispatch(selectNextAvailableFulfillmentTime());
    priceBag();
  });

  // A price holds for one store and one address.
  useEffect(() => {
    forgetPrice();
    return () => {
      forgetPrice();
      dispatch(slices.checkout.actions.setSelectedOptionForDelivery(''));
    };
  }, [dispatch, forgetPrice, storeId, address]);

  // While the store list is in front, the new store's menu may not be there yet, and its prices would be refused.
  const lostPrice = !holdsPrice && !isPricing && !error;
  const needsPrice = (!hasStarted || lostPrice) && !!storeId && hasLines;
  useEffect(() => {
    if (needsPrice && isInFront) startPricing();
  }, [needsPrice, isInFront, startPricing]);

  const isBusy = needsPrice || isPricing || locationChange.isLoading;
  const isAboutTime = !!error?.meta?.timeValidationError || !!error?.meta?.locationFacilityValidationError;

  return {
    priceBag,
    isBusy,
    isPriced: holdsPrice && !isBusy,
    error,
    locationChangeError: locationChange.error,
    /** A refused time is mended in the time section, so the sections stay. */
    showsErrorPage: !!error && !isAboutTime,
  };
}
