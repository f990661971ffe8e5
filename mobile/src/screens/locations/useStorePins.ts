import { NO_ITEMS, type StoreInfo } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isSearchingElsewhere } from './search/storeSearches';

/** `isNearest` is true for the restaurant nearest to the searched place, such as an address. */
export type StoreListEntry = { isNearest: boolean; store: StoreInfo };

export function useStorePins(nearestStore?: StoreInfo | null): StoreListEntry[] {
  const stores = useAppSelector(select.store.list);
  const areLeaving = useAppSelector(isSearchingElsewhere);
  // While the app searches in another area, the customer could choose an old restaurant by mistake.
  if (!nearestStore || !stores || areLeaving) return NO_ITEMS;
  return stores.map((store) => ({ store, isNearest: store.storeId === nearestStore.storeId }));
}
