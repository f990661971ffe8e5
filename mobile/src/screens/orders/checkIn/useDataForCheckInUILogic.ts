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

/**
 * Returns the state of an order's check-in, such as whether the customer is near the restaurant, and functions to
 * continue it.
 */
export function useDataForCheckInUILogic(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const order = useAppSelector(select.order.byId(orderId));
  const userCurrentGeolocation = useAppSelector(select.geolocation.userCurrentGeolocation);
  const [shouldUpdatePickupInstructions, setShouldUpdatePickupInstructions] = useState(false);
  const [isPermissionRefused, setIsPermissionRefused] = useState(false);

  /**
   * Saves the customer's arrival only on this phone. To inform the staff, the customer presses the red button on the
   * restaurant's menu board.
   */
  function checkInWithoutPosition() {
    dispatch(slices.order.actions.checkInOffline({ orderId }));
    setShouldUpdatePickupInstructions(true);
  }

  /**
   * Closes this screen and starts the check-in again. Called after the customer presses "Try Again" or grants the
   * location permission.
   */
  function startAgain() {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    dispatch(checkInWithMultipleOrders({ orderId }));
  }

  const { isGranted, permission, handlePressRequest } = useLocationPermissions(
    () => setIsPermissionRefused(true),
    startAgain,
  );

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
