import { calculateDistance, type EndpointName, fieldAt, type StoreState } from '@corvane/core';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { createSearchQueue } from './createSearchQueue';

/** All searches on the locations screen share this queue. */
export const queueStoreSearch = createSearchQueue();

const SEARCH_ENDPOINTS: readonly string[] = ['getStoreList', 'getPlaceLocation'] satisfies EndpointName[];

/** A phone that doesn't move still reports slightly different positions. */
const SAME_PLACE_MILES = 0.5;

const runningSearch = ({ api }: StoreState) =>
  Object.values(api.queries).find((call) => call?.status === 'pending' && SEARCH_ENDPOINTS.includes(call.endpointName));

/** Loading more results of the last search doesn't count. */
export const isSearchingStores = (state: StoreState) => !!runningSearch(state);

export function isSearchingElsewhere(state: StoreState): boolean {
  const search = runningSearch(state);
  if (!search) return false;
  const center = select.store.center(state);
  const [latitude, longitude] = ['lat', 'long'].map((name) => fieldAt(search.originalArgs, name));
  // A search for an address has no coordinates, so assume a new area.
  if (!center || typeof latitude !== 'number' || typeof longitude !== 'number') return true;
  return calculateDistance(center, { latitude, longitude }) > SAME_PLACE_MILES;
}

export const showSearchFailure = (error: unknown) => showCallFailure(error, t('common.genericError'));
