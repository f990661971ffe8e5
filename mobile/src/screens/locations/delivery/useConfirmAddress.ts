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
import { goTo, isCheckoutAboveTabs } from '../pick/goTo';
import { useMoveOn } from '../pick/useMoveOn';
import { showSearchFailure } from '../search/storeSearches';
import type { AddressValues } from './addressForm';

const { useLazyValidateDeliveryLocationDetailsQuery } = queryApi.hooks;

/**
 * Returns `confirm`, which asks the back end whether the entered address can be delivered to. If so, listeners of the
 * Redux store save the address and select the restaurant that delivers there, and `confirm` opens the next page.
 */
export function useConfirmAddress(placeId: string, params: LocationsParams) {
  const appStore = useStore<RootState>();
  const navigation = useNavigation();
  const { setSession } = useSession();
  const moveOn = useMoveOn(params);
  const [validate, { isFetching }] = useLazyValidateDeliveryLocationDetailsQuery();

  // Cancel the check when the customer leaves the screen, so that they keep their restaurant and address.
  const check = useRef<ReturnType<typeof validate>>(undefined);
  useFocusEffect(useEventCallback(() => () => check.current?.abort()));

  async function confirm(address: AddressValues) {
    Keyboard.dismiss();
    logConfirmDeliveryAddress();
    const storeBefore = select.user.storeId(appStore.getState());
    check.current = validate({ address, placeId });
    const { data, error } = await check.current;
    if (error && navigation.isFocused()) showSearchFailure(error);
    const delivery = error ? undefined : data?.deliveryLocation;

    const store = delivery?.storePickUpLocation;
    if (store) logDeliverySearchInteraction(store.id?.toString(), store.address);
    setSession(createSession());
    if (!delivery?.isInDeliveryZone || !navigation.isFocused()) return;
    // If the customer came from checkout, go back to the bag instead. They must see the bag again before they pay for a
    // delivery.
    if (isCheckoutAboveTabs()) goTo('bag');
    else moveOn(select.user.storeId(appStore.getState()) !== storeBefore);
  }

  return { confirm, isChecking: isFetching };
}
