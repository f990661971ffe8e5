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

/** Whether the customer shares a position, and whether it is near enough to the order's store to check in. */
export function useDataForCheckInUILogic(orderId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const order = useAppSelector(select.order.byId(orderId));
  const userCurrentGeolocation = useAppSelector(select.geolocation.userCurrentGeolocation);
  const [shouldUpdatePickupInstructions, setShouldUpdatePickupInstructions] = useState(false);
  const [isPermissionRefused, setIsPermissionRefused] = useState(false);

  /** Without a position, the arrival is recorded on this phone alone and the customer uses the stall's red button. */
  function checkInWithoutPosition() {
    dispatch(slices.order.actions.checkInOffline({ orderId }));
    setShouldUpdatePickupInstructions(true);
  }

  /** The listener looks for the position, and may then find several waiting orders. */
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
