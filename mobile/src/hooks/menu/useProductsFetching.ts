import type { StoreState } from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { getMenuQueryArgs } from '../../store/listeners/menu/loading';
import { select } from '../../store/select/select';

// Memoize the endpoint's selector, because creating a new selector after each Redux action would be slow.
const menuCallAt = lruMemoize((storeId: string) => queryApi.endpoints.getMenuData.select(getMenuQueryArgs(storeId)));

const menuCall = (state: StoreState) => menuCallAt(select.user.storeId(state))(state);

function menuCallState(state: StoreState) {
  const call = menuCall(state);
  // After a change of restaurant, the menu is deleted, but `call.data` may still exist. Then this is a first load, not
  // a refetch.
  const isRefetch = call.isLoading && call.data !== undefined && select.menu.hasProducts(state);
  return {
    isUninitialized: call.isUninitialized,
    /** True while a menu is being loaded. Stays false during a refetch, so that no placeholders replace the menu. */
    isLoading: call.isLoading && !isRefetch,
    isSuccess: call.isSuccess || isRefetch,
    isError: call.isError,
  };
}

/**
 * Returns whether the chosen restaurant's menu is loading, has loaded or has failed to load. Doesn't request the menu
 * itself.
 */
export const useProductsFetching = () => useAppSelector(menuCallState, shallowEqual);

/** True while the chosen restaurant's menu is being loaded, even if this is only a refetch in the background. */
export const useIsMenuFetching = (): boolean => useAppSelector((state) => menuCall(state).isLoading);
