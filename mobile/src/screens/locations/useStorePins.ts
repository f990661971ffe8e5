import { NO_ITEMS, type StoreInfo } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isSearchingElsewhere } from './search/storeSearches';

export type StoreListEntry = { isNearest: boolean; store: StoreInfo };

/**
 * The stores of the last search, once the nearest is known, and until another search is to replace them. The map rebuilds
 * its markers when the list is a new one.
 */
export function useStorePins(nearestStore?: StoreInfo | null): StoreListEntry[] {
  const stores = useAppSelector(select.store.list);
  const areLeaving = useAppSelector(isSearchingElsewhere);
  if (!nearestStore || !stores || areLeaving) return NO_ITEMS;
  return stores.map((store) => ({ store, isNearest: store.storeId === nearestStore.storeId }));
}
