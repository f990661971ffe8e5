import { NO_ITEMS, type StoreInfo } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isSearchingElsewhere } from './search/storeSearches';

/** A restaurant of the last search. `isNearest` is true for the one that is nearest to the map's position. */
export type StoreListEntry = { isNearest: boolean; store: StoreInfo };

/**
 * Returns the restaurants that the last search has found. The list is empty while a search in another place is running,
 * so that the customer doesn't choose a restaurant of the old place by mistake.
 */
export function useStorePins(nearestStore?: StoreInfo | null): StoreListEntry[] {
  const stores = useAppSelector(select.store.list);
  const areLeaving = useAppSelector(isSearchingElsewhere);
  if (!nearestStore || !stores || areLeaving) return NO_ITEMS;
  return stores.map((store) => ({ store, isNearest: store.storeId === nearestStore.storeId }));
}
