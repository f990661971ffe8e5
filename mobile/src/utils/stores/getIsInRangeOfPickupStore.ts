import { calculateDistance, type OrderRecord, type StoreInfo } from '@corvane/core';
import { NOBIX_CHECKIN_DISTANCE } from '../../config/constants/orders';
import { knownPosition, storePosition } from './storePosition';

type Position = { latitude?: number | null; longitude?: number | null };

/** True if the customer is close enough to check in. False if one of the positions is unknown. */
export function isAtStore(userPosition?: Position | null, store?: StoreInfo): boolean {
  const from = knownPosition(userPosition);
  const to = storePosition(store);
  return !!from && !!to && calculateDistance(from, to) <= NOBIX_CHECKIN_DISTANCE;
}

/** Also true if the restaurant's position is unknown. `undefined` if `isGranted` is `undefined`. */
export function getIsInRangeOfPickupStore({
  order,
  isGranted,
  userCurrentGeolocation,
}: {
  order?: Pick<OrderRecord, 'storeData'>;
  /** True if the app may read the customer's position. */
  isGranted?: boolean;
  userCurrentGeolocation?: Position | null;
}): boolean | undefined {
  if (order && !storePosition(order.storeData)) return true;
  return isGranted && isAtStore(userCurrentGeolocation, order?.storeData);
}
