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
 * The data and actions of the check-in screens. The data tells whether the customer's position is known, and whether
 * they are near enough to the order's restaurant to check in.
 */
export function useDataForCheckInUILogic(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const order = useAppSelector(select.order.byId(orderId));
  const userCurrentGeolocation = useAppSelector(select.geolocation.userCurrentGeolocation);
  const [shouldUpdatePickupInstructions, setShouldUpdatePickupInstructions] = useState(false);
  const [isPermissionRefused, setIsPermissionRefused] = useState(false);

  /**
   * Records the arrival on this phone only, for a customer whose position is unknown. The back end isn't told, because
   * the customer presses the red button at their parking space ("stall") instead.
   */
  function checkInWithoutPosition() {
    dispatch(slices.order.actions.checkInOffline({ orderId }));
    setShouldUpdatePickupInstructions(true);
  }

  /**
   * Closes the screen and starts the check-in again. A listener then determines the position, and opens the check-in
   * drawer, or `CheckInMultipleOrdersModal` if the customer has several orders to pick up.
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
