import type { StoreState } from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { getMenuQueryArgs } from '../../store/listeners/menu/loading';
import { select } from '../../store/select/select';

// Keep the endpoint's selector, because it is slow to create, and the hooks in this file call it after each Redux
// action.
const menuCallAt = lruMemoize((storeId: string) => queryApi.endpoints.getMenuData.select(getMenuQueryArgs(storeId)));

const menuCall = (state: StoreState) => menuCallAt(select.user.storeId(state))(state);

function menuCallState(state: StoreState) {
  const call = menuCall(state);
  // When the customer chooses an earlier restaurant again, the query still has that restaurant's old data, but the menu
  // slice is empty until the new menu has loaded. So check the slice, too: only if it contains a menu, this load is a
  // refetch.
  const isRepeated = call.isLoading && call.data !== undefined && select.menu.hasProducts(state);
  return {
    isUninitialized: call.isUninitialized,
    /**
     * True while the first menu is being loaded. Stays false while a loaded menu is refetched in the background, so
     * that the lists aren't replaced by placeholders.
     */
    isLoading: call.isLoading && !isRepeated,
    isSuccess: call.isSuccess || isRepeated,
    isError: call.isError,
  };
}

/**
 * Returns whether the chosen restaurant's menu is loading, loaded or failed. Doesn't load the menu. While a loaded menu
 * is refetched in the background, the result stays the same, so the screens aren't rendered again.
 */
export const useProductsFetching = () => useAppSelector(menuCallState, shallowEqual);

/** True while the chosen restaurant's menu is being loaded, also if this is only a refetch in the background. */
export const useIsMenuFetching = (): boolean => useAppSelector((state) => menuCall(state).isLoading);
