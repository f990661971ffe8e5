import type { Action } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openStoreList } from '../../utils/stores/openLocations';

export function useAddToBag() {
  const dispatch = useAppDispatch();
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  /** Without a chosen store the addition is dropped, and the customer is asked for a store. */
  function handleAddToBag(addition: Action) {
    if (hasStore) dispatch(addition);
    else openStoreList();
  }

  return { handleAddToBag };
}
