import { calculateDistance } from '@corvane/core';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

type Place = { latitude?: number | null; longitude?: number | null } | null | undefined;

const FARTHEST_MILES = 1000;

function milesBetween(from: Place, to: Place): number | undefined {
  if (!from?.latitude || !from.longitude || !to?.latitude || !to.longitude) return undefined;
  return calculateDistance(
    { latitude: from.latitude, longitude: from.longitude },
    { latitude: to.latitude, longitude: to.longitude },
  );
}

/** For example, "2.5 mi". Without the customer's position, returns the distance from the searched place. */
export function useDistanceToCurrentGeolocation(storePosition: Place, searchedMiles?: number): string {
  const customerPosition = useAppSelector(select.geolocation.userCurrentGeolocation);
  const miles = milesBetween(customerPosition, storePosition) ?? searchedMiles;
  if (miles === undefined) return '';

  const distance = Number(miles.toFixed(1));
  return distance <= FARTHEST_MILES
    ? t('storesList.distanceToStore', { distance })
    : t('storesList.moreDistanceToStore', { distance: FARTHEST_MILES });
}
