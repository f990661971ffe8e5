import { type EndpointName, fieldAt, type StoreState } from '@corvane/core';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { calculateDistance } from '../../../utils/stores/storeDistance';
import { showCallFailure } from '../../../utils/texts/showCallFailure';
import { createSearchQueue } from './createSearchQueue';

/** Queues a search on the locations screen, so that only one such search runs at a time. */
export const queueStoreSearch = createSearchQueue();

const SEARCH_ENDPOINTS: readonly string[] = ['getStoreList', 'getPlaceLocation'] satisfies EndpointName[];

/**
 * If two positions are closer than this, they count as the same place, because a phone that doesn't move still reports
 * slightly different positions.
 */
const SAME_PLACE_MILES = 0.5;

const runningSearch = ({ api }: StoreState) =>
  Object.values(api.queries).find((call) => call?.status === 'pending' && SEARCH_ENDPOINTS.includes(call.endpointName));

/** True while a search on the locations screen is in flight. Loading more results of the last search doesn't count. */
export const isSearchingStores = (state: StoreState) => !!runningSearch(state);

/** True while the app searches for restaurants in a new area. */
export function isSearchingElsewhere(state: StoreState): boolean {
  const search = runningSearch(state);
  if (!search) return false;
  const center = select.store.center(state);
  const [latitude, longitude] = ['lat', 'long'].map((name) => fieldAt(search.originalArgs, name));
  // If `center` or the search's position is unknown, assume a new area. A search for an address has no coordinates.
  if (!center || typeof latitude !== 'number' || typeof longitude !== 'number') return true;
  return calculateDistance(center, { latitude, longitude }) > SAME_PLACE_MILES;
}

/** Shows an error toast after a failed request for restaurants or a delivery address. */
export const showSearchFailure = (error: unknown) => showCallFailure(error, t('common.genericError'));
