import type { OrderRecord } from '@corvane/core';
import { NOBIX_CHECKIN_DISTANCE } from '../../config/constants/orders';
import { calculateDistance } from './storeDistance';

type Position = { latitude?: number | null; longitude?: number | null };

const whenKnown = ({ latitude, longitude }: Position = {}) =>
  latitude == null || longitude == null ? undefined : { latitude, longitude };

/** Whether the customer is near enough to check in. Undecided while the location permission is. */
export function getIsInRangeOfPickupStore({
  order,
  isGranted,
  userCurrentGeolocation,
}: {
  order?: Pick<OrderRecord, 'storeData'>;
  isGranted?: boolean;
  userCurrentGeolocation?: Position | null;
}): boolean | undefined {
  if (!isGranted) return isGranted;
  const customer = whenKnown(userCurrentGeolocation ?? undefined);
  const store = whenKnown(order?.storeData?.contactDetails);
  return !!customer && !!store && calculateDistance(customer, store) <= NOBIX_CHECKIN_DISTANCE;
}
