import type { Coordinates } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

type Store = Pick<StoreInfo, 'contactDetails'>;

const EARTH_RADIUS_KM = 6371;
const MILES_PER_KM = 0.6213711922;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In miles, in a straight line. */
export function calculateDistance(from: Coordinates, to: Coordinates): number {
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const a =
    haversine(to.latitude - from.latitude) +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * haversine(to.longitude - from.longitude);
  return EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a)) * MILES_PER_KM;
}

function positionOf(store?: Store | null): Coordinates | undefined {
  const { latitude, longitude } = store?.contactDetails ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Also true if the selected store's position isn't known. */
export function isSelectedStoreNearest({
  nearbyStores = [],
  userLatestCoordinates,
  currentSelectedStore,
}: {
  nearbyStores?: readonly Store[];
  userLatestCoordinates: Coordinates;
  currentSelectedStore?: Store | null;
}): boolean {
  const selected = positionOf(currentSelectedStore);
  if (!selected) return true;

  const distance = calculateDistance(userLatestCoordinates, selected);
  return !nearbyStores
    .flatMap((store) => positionOf(store) ?? [])
    .some((position) => calculateDistance(userLatestCoordinates, position) < distance);
}
