import { NO_ITEMS, type StoreInfo } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isSearchingElsewhere } from './search/storeSearches';

/** A restaurant of the last search. `isNearest` is true for the one that is nearest to the map's position. */
export type StoreListEntry = { isNearest: boolean; store: StoreInfo };

/**
 * Returns the restaurants of the last search. Returns an empty list until the nearest one is known, and while another
 * search is about to replace them. The map rebuilds its markers whenever this returns a new list.
 */
export function useStorePins(nearestStore?: StoreInfo | null): StoreListEntry[] {
  const stores = useAppSelector(select.store.list);
  const areLeaving = useAppSelector(isSearchingElsewhere);
  if (!nearestStore || !stores || areLeaving) return NO_ITEMS;
  return stores.map((store) => ({ store, isNearest: store.storeId === nearestStore.storeId }));
}
