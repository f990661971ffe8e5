import type { StoreInfo } from '../domain/records/store';
import { coreSelect } from '../select/coreSelect';
import type { MaybePosition } from '../store/state/geolocation';
import { useCoreSelector } from './storeHooks';

/** In degrees, which is enough to rank the stores of one search. A store without coordinates is the farthest. */
function distanceTo({ contactDetails }: StoreInfo, latitude: number, longitude: number): number {
  return Math.hypot(
    latitude - (contactDetails?.latitude ?? Infinity),
    longitude - (contactDetails?.longitude ?? Infinity),
  );
}

export function useNearestStore(position?: Partial<MaybePosition>): StoreInfo | undefined {
  const stores = useCoreSelector(coreSelect.store.list);
  const { latitude, longitude } = position ?? {};
  if (stores.length === 0 || typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return stores.reduce((best, store) =>
    distanceTo(best, latitude, longitude) < distanceTo(store, latitude, longitude) ? best : store,
  );
}
