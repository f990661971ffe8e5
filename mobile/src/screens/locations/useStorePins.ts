import { NO_ITEMS, type StoreInfo } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isSearchingElsewhere } from './search/storeSearches';

/**
 * A restaurant of the last search. `isNearest` is true for the restaurant nearest to the searched place, such as an
 * address.
 */
export type StoreListEntry = { isNearest: boolean; store: StoreInfo };

/**
 * Returns the found restaurants, which the map can show as pins and the list as cards. While the app searches in
 * another area, returns an empty list.
 */
export function useStorePins(nearestStore?: StoreInfo | null): StoreListEntry[] {
  const stores = useAppSelector(select.store.list);
  const areLeaving = useAppSelector(isSearchingElsewhere);
  // While the app searches in another area, hide the last search's restaurants. Otherwise, the customer could choose
  // one by mistake.
  if (!nearestStore || !stores || areLeaving) return NO_ITEMS;
  return stores.map((store) => ({ store, isNearest: store.storeId === nearestStore.storeId }));
}
