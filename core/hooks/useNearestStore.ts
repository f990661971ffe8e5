import type { StoreInfo } from '../domain/records/store';
import { coreSelect } from '../select/coreSelect';
import type { MaybePosition } from '../store/state/geolocation';
import { useCoreSelector } from './storeHooks';

/** Returns the approximate distance, in degrees of latitude. Returns `Infinity` for a store without coordinates. */
function distanceTo({ contactDetails }: StoreInfo, latitude: number, longitude: number): number {
  const north = latitude - (contactDetails?.latitude ?? Infinity);
  const east = longitude - (contactDetails?.longitude ?? Infinity);
  // Scale `east` down, because degrees of longitude get shorter towards the poles.
  return Math.hypot(north, east * Math.cos((latitude * Math.PI) / 180));
}

/** Returns the store from `coreSelect.store.list` that is nearest to this position. */
export function useNearestStore(position?: Partial<MaybePosition>): StoreInfo | undefined {
  const stores = useCoreSelector(coreSelect.store.list);
  const { latitude, longitude } = position ?? {};
  if (stores.length === 0 || typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return stores.reduce((best, store) =>
    distanceTo(best, latitude, longitude) < distanceTo(store, latitude, longitude) ? best : store,
  );
}
