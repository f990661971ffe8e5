/*
 * Confirms a delivery address: `confirm` starts the check, shows a failure, logs the restaurant
 * found, and moves the customer on if the address lies in the delivery zone. The selected
 * restaurant is read from Redux before and after the check, and the comparison decides what
 * `moveOn` is told. Losing focus aborts a running check, through the ref that `confirm` fills.
 */
import type { RootState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { logConfirmDeliveryAddress } from '../../../analytics/events/fulfillment';
import { logDeliverySearchInteraction } from '../../../analytics/events/orderType';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { createSession, useSession } from '../../../hooks/session/useSession';
import { queryApi } from '../../../store/appStore';
import { select } from '../../../store/select/select';
import { isCheckoutAboveTabs, openDestination } from '../pick/openDestination';
import { useOpenPageAfterChoice } from '../pick/useOpenPageAfterChoice';
import { showSearchFailure } from '../search/storeSearches';
import type { AddressValues } from './addressForm';

const { useLazyValidateDeliveryLocationDetailsQuery } = queryApi.hooks;

export function useConfirmAddress(placeId: string, params: LocationsParams) {
  const appStore = useStore<RootState>();
  const navigation = useNavigation();
  const { setSession } = useSession();
  const moveOn = useOpenPageAfterChoice(params);
  const [validate, { isFetching }] = useLazyValidateDeliveryLocationDetailsQuery();

  // After the customer has left the screen, a successful check must not replace the restaurant and the address.
  const check = useRef<ReturnType<typeof validate>>(undefined);
  // The inner function is the cleanup that runs on blur or unmount. The callback must keep its
  // identity between renders, because `useFocusEffect` cleans up whenever it changes, which would
  // abort a running check.
  useFocusEffect(useEventCallback(() => () => check.current?.abort()));

  async function confirm(address: AddressValues) {
    Keyboard.dismiss();
    logConfirmDeliveryAddress();
    // Must be read before the check: after a success the store already holds the new restaurant.
    // For example, '1001' here and '2001' at the end give `moveOn(true)`.
    const storeBefore = select.user.storeId(appStore.getState());
    // After a success, `addValidateDeliveryLocationDetailsListener` saves the address and selects the restaurant.
    check.current = validate({ address, placeId });
    const { data, error } = await check.current;
    // A failed or aborted check resolves with `error` and does not throw. An abort follows from
    // leaving the screen, so the focus test keeps its error from being shown.
    if (error && navigation.isFocused()) showSearchFailure(error);
    const delivery = error ? undefined : data?.deliveryLocation;

    const store = delivery?.storePickUpLocation;
    if (store) logDeliverySearchInteraction(store.id?.toString(), store.address);
    setSession(createSession());
    // A failed check has no `delivery`, so it stops here too, and the customer stays on the form.
    if (!delivery?.isInDeliveryZone || !navigation.isFocused()) return;
    // Leave checkout, because the new address can belong to another restaurant, with other dishes and prices.
    if (isCheckoutAboveTabs()) openDestination('bag');
    else moveOn(select.user.storeId(appStore.getState()) !== storeBefore);
  }

  return { confirm, isChecking: isFetching };
}
