import type { StoreInfo } from '../domain/records/store';
import { coreSelect } from '../select/coreSelect';
import type { MaybePosition } from '../store/state/geolocation';
import { useCoreSelector } from './storeHooks';

/** An approximation, in degrees of latitude. `Infinity` for a store without coordinates. */
function distanceTo({ contactDetails }: StoreInfo, latitude: number, longitude: number): number {
  const north = latitude - (contactDetails?.latitude ?? Infinity);
  const east = longitude - (contactDetails?.longitude ?? Infinity);
  // Degrees of longitude get shorter towards the poles.
  return Math.hypot(north, east * Math.cos((latitude * Math.PI) / 180));
}

export function useNearestStore(position?: Partial<MaybePosition>): StoreInfo | undefined {
  const stores = useCoreSelector(coreSelect.store.list);
  const { latitude, longitude } = position ?? {};
  if (stores.length === 0 || typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return stores.reduce((best, store) =>
    distanceTo(best, latitude, longitude) < distanceTo(store, latitude, longitude) ? best : store,
  );
}
