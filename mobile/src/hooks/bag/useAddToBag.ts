import type { Action } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openStoreList } from '../../utils/stores/openLocations';

/**
 * Returns `handleAddToBag`, which dispatches an action that adds products to the bag. If no store is chosen, it opens
 * the store list instead.
 */
export function useAddToBag() {
  const dispatch = useAppDispatch();
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  function handleAddToBag(addition: Action) {
    if (hasStore) dispatch(addition);
    else openStoreList();
  }

  return { handleAddToBag };
}
