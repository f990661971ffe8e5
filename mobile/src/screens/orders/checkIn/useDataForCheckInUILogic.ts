/*
 * Gathers what the check-in screens need to know about one order: whether the phone is in range of
 * its restaurant, whether a position is missing, and how the order is picked up. The values are
 * derived from the store at each render, so they follow a new position or a changed order. Two
 * local flags record a refused permission and a check-in without a position.
 */
import { checkInWithMultipleOrders } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { checkInPickupOptionOf } from '../../../utils/orders/orderFacts';
import { getIsInRangeOfPickupStore } from '../../../utils/stores/getIsInRangeOfPickupStore';
import { knownPosition } from '../../../utils/stores/storePosition';
import { useLocationPermissions } from '../shared/useLocationPermissions';

export function useDataForCheckInUILogic(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const order = useAppSelector(select.order.byId(orderId));
  const userCurrentGeolocation = useAppSelector(select.geolocation.userCurrentGeolocation);
  const [shouldUpdatePickupInstructions, setShouldUpdatePickupInstructions] = useState(false);
  const [isPermissionRefused, setIsPermissionRefused] = useState(false);

  /** Only saves the arrival on this phone. The red button on the restaurant's menu board informs the staff. */
  function checkInWithoutPosition() {
    dispatch(slices.order.actions.checkInOffline({ orderId }));
    setShouldUpdatePickupInstructions(true);
  }

  /** Called after the customer presses "Try Again" or grants the location permission. */
  function startAgain() {
    // The answer to the permission request can come after the customer has left. Going back would
    // then close a different page.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    dispatch(checkInWithMultipleOrders({ orderId }));
  }

  const { isGranted, permission, handlePressRequest } = useLocationPermissions(
    () => setIsPermissionRefused(true),
    startAgain,
  );

  // A missing position is reported after a refusal, or once permission is granted without a known
  // position. Before the customer has answered, neither holds, so `isPositionMissing` is false.
  return {
    isGranted,
    permission,
    handlePressRequest,
    shouldUpdatePickupInstructions,
    checkInWithoutPosition,
    startAgain,
    isPositionMissing: isPermissionRefused || (isGranted && !knownPosition(userCurrentGeolocation)),
    isInRangeOfPickupStore: getIsInRangeOfPickupStore({ order, isGranted, userCurrentGeolocation }),
    checkInPickupOption: checkInPickupOptionOf(order),
  };
}
