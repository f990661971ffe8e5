import type { Action } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openStoreList } from '../../utils/stores/openLocations';

/** If no store is chosen, `handleAddToBag` opens the store list instead of dispatching the action. */
export function useAddToBag() {
  const dispatch = useAppDispatch();
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  function handleAddToBag(addition: Action) {
    if (hasStore) dispatch(addition);
    else openStoreList();
  }

  return { handleAddToBag };
}
