import type { FavoriteLocation } from '../domain/records/favorites';
import { inZone } from '../rules/time/inZone';
import type { RootState } from '../store/RootState';
import { derive } from './derive';

export const data = (state: RootState) => state.favoriteLocations;
/** Only the restaurants' ids, and when the customer added them. */
export const list = (state: RootState) => data(state).locations;

/** Starts with the restaurant that was added last. Those without a date count as just added. */
export const locationIds = derive([list], (locations) => {
  const now = Date.now();
  const createdAt = ({ createdDate }: FavoriteLocation) => inZone(createdDate || now).toMillis();
  return (locations ?? [])
    .filter((location) => location?.id)
    .sort((a, b) => createdAt(a) - createdAt(b))
    .reverse()
    .map(({ id }) => id);
});
