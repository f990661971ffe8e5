import type { StoreState } from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { getMenuQueryArgs } from '../../store/listeners/menu/loading';
import { select } from '../../store/select/select';

// Memoized, because creating a new selector after each Redux action would be slow.
const menuCallAt = lruMemoize((storeId: string) => queryApi.endpoints.getMenuData.select(getMenuQueryArgs(storeId)));

const menuCall = (state: StoreState) => menuCallAt(select.user.storeId(state))(state);

function menuCallState(state: StoreState) {
  const call = menuCall(state);
  // Don't ask `call.data`, which lacks the stored menu, and stays when a change of restaurant deletes the menu.
  const isRefetch = call.isLoading && select.menu.hasProducts(state);
  return {
    isUninitialized: call.isUninitialized,
    /** Stays false during a refetch, so that no placeholders replace the menu. */
    isLoading: call.isLoading && !isRefetch,
    isSuccess: call.isSuccess || isRefetch,
    isError: call.isError,
  };
}

/** Doesn't request the menu itself. */
export const useProductsFetching = () => useAppSelector(menuCallState, shallowEqual);

/** Also true during a refetch in the background. */
export const useIsMenuFetching = (): boolean => useAppSelector((state) => menuCall(state).isLoading);
