import { EPostTallyCacheKey, type RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWhenBack } from '../../../hooks/app/useWhenBack';
import { useIsMenuFetching } from '../../../hooks/menu/useProductsFetching';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { isDiscountLoading } from '../../../store/isDiscountLoading';
import { pricingArgs } from '../../../store/listeners/tally/pricingArgs';
import { select } from '../../../store/select/select';

const { cleanTallyResponse, refusePrice } = slices.tally.actions;

/** Every pricing starts from the menu's prices. The usual poll of a menu that is there already holds nothing up. */
const isMenuOutdated = (state: RootState) =>
  state.menu.storeId !== select.user.storeId(state) || select.tally.data(state).refusedTotal !== undefined;

export type CheckoutPricing = ReturnType<typeof useCheckoutPricing>;

/** Keeps the order priced as it stands: whatever has changed since the last pricing call, there is a new one. */
export function useCheckoutPricing() {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const { requestId, isAnswered, error, refusedTotal } = useAppSelector(select.tally.data);
  const isPriced = useSelectorAsTimePasses(select.tally.isPriced);
  // The list of the bag's changes opens for these. The customer goes on from there.
  const hasBagChanges = !!(error?.meta?.unavailableItemsIds ?? error?.meta?.priceChangesItems);
  const needsPrice = useSelectorAsTimePasses(select.tally.needsPrice) && !hasBagChanges;
  const isMenuFetching = useIsMenuFetching();
  const mustWait = useAppSelector(
    (state) =>
      isDiscountLoading(state) ||
      select.order.isBeingPaid(state) ||
      !select.menu.hasProducts(state) ||
      (isMenuFetching && isMenuOutdated(state)),
  );

  // After a refused payment the customer still has to hear of the new total, also when its pricing needs another try.
  const priceAgain = useEventCallback(
    () => void dispatch(refusedTotal === undefined ? cleanTallyResponse() : refusePrice(refusedTotal)),
  );

  // A call that was under way when the phone fell asleep would fail soon after the return.
  const isAsking = !!requestId && !isAnswered;
  useWhenBack(() => isAsking && priceAgain());

  // Prices of an earlier visit are forgotten, and so are its errors.
  useEffect(() => {
    dispatch(cleanTallyResponse());
    return () => void dispatch(cleanTallyResponse());
  }, [dispatch]);

  // The request's id makes a change that comes while a call starts count as well.
  useEffect(() => {
    if (!needsPrice || !isInFront || mustWait) return;
    dispatch((_, getState) => {
      const args = pricingArgs(getState());
      void dispatch(queryApi.endpoints.postTally.initiate(args, { fixedCacheKey: EPostTallyCacheKey.DEFAULT }));
    });
  }, [dispatch, needsPrice, isInFront, mustWait, requestId]);

  // Where to leave a delivery is chosen for one address.
  const address = useAppSelector(select.user.deliveryAddressString);
  useEffect(() => () => void dispatch(slices.checkout.actions.setSelectedOptionForDelivery('')), [dispatch, address]);

  const isBusy = needsPrice || isAsking;
  const isAboutTime = !!error?.meta?.timeValidationError || !!error?.meta?.locationFacilityValidationError;

  return {
    priceAgain,
    isBusy,
    isPriced: isPriced && !isBusy,
    error,
    /** A refused time is mended in the time section, so the sections stay. */
    showsErrorPage: !!error && !isAboutTime,
  };
}
