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

/**
 * Returns `confirm`, which checks whether a restaurant delivers to the entered address. If so, `confirm` opens the next
 * page.
 */
export function useConfirmAddress(placeId: string, params: LocationsParams) {
  const appStore = useStore<RootState>();
  const navigation = useNavigation();
  const { setSession } = useSession();
  const moveOn = useOpenPageAfterChoice(params);
  const [validate, { isFetching }] = useLazyValidateDeliveryLocationDetailsQuery();

  // Cancel the check when the customer leaves the screen. Otherwise, a successful check would still replace the chosen
  // restaurant and address.
  const check = useRef<ReturnType<typeof validate>>(undefined);
  useFocusEffect(useEventCallback(() => () => check.current?.abort()));

  async function confirm(address: AddressValues) {
    Keyboard.dismiss();
    logConfirmDeliveryAddress();
    const storeBefore = select.user.storeId(appStore.getState());
    // After a successful check, `addValidateDeliveryLocationDetailsListener` saves the address and selects the
    // restaurant that delivers there.
    check.current = validate({ address, placeId });
    const { data, error } = await check.current;
    if (error && navigation.isFocused()) showSearchFailure(error);
    const delivery = error ? undefined : data?.deliveryLocation;

    const store = delivery?.storePickUpLocation;
    if (store) logDeliverySearchInteraction(store.id?.toString(), store.address);
    setSession(createSession());
    if (!delivery?.isInDeliveryZone || !navigation.isFocused()) return;
    // If checkout is open, return to the bag. The new address can belong to another restaurant, with other dishes and
    // prices.
    if (isCheckoutAboveTabs()) openDestination('bag');
    else moveOn(select.user.storeId(appStore.getState()) !== storeBefore);
  }

  return { confirm, isChecking: isFetching };
}
