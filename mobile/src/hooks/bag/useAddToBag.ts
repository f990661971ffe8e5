import type { Action } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openStoreList } from '../../utils/stores/openLocations';

export function useAddToBag() {
  const dispatch = useAppDispatch();
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  /** Dispatches the addition. Without a chosen store, opens the store list instead. */
  function handleAddToBag(addition: Action) {
    if (hasStore) dispatch(addition);
    else openStoreList();
  }

  return { handleAddToBag };
}
