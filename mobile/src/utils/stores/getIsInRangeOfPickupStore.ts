import type { OrderRecord } from '@corvane/core';
import { NOBIX_CHECKIN_DISTANCE } from '../../config/constants/orders';
import { calculateDistance } from './storeDistance';

type Position = { latitude?: number | null; longitude?: number | null };

const whenKnown = ({ latitude, longitude }: Position = {}) =>
  latitude == null || longitude == null ? undefined : { latitude, longitude };

/** True if the customer is close enough to the restaurant to check in. `undefined` if `isGranted` is `undefined`. */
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
  if (!isGranted) return isGranted;
  const customer = whenKnown(userCurrentGeolocation ?? undefined);
  const store = whenKnown(order?.storeData?.contactDetails);
  return !!customer && !!store && calculateDistance(customer, store) <= NOBIX_CHECKIN_DISTANCE;
}
