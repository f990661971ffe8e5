import type { StoreState } from '@corvane/core';
import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { getMenuQueryArgs } from '../../store/listeners/menu/loading';
import { select } from '../../store/select/select';

// Every product tile asks at every action, and making the endpoint's selector is costly.
const menuCallAt = lruMemoize((storeId: string) => queryApi.endpoints.getMenuData.select(getMenuQueryArgs(storeId)));

const menuCall = (state: StoreState) => menuCallAt(select.user.storeId(state))(state);

function menuCallState(state: StoreState) {
  const call = menuCall(state);
  // A restaurant that is chosen again has an earlier answer, but its menu is missing until the new one comes.
  const isRepeated = call.isLoading && call.data !== undefined && select.menu.hasProducts(state);
  return {
    isUninitialized: call.isUninitialized,
    /** Only while the menu is missing or loads for the first time, so that a poll turns no list into skeletons. */
    isLoading: call.isLoading && !isRepeated,
    isSuccess: call.isSuccess || isRepeated,
    isError: call.isError,
  };
}

/** How the load of the chosen restaurant's menu stands. It starts no load, and a poll renders nothing again. */
export const useProductsFetching = () => useAppSelector(menuCallState, shallowEqual);

/** Whether any load of that menu is running, a repeated one too. */
export const useIsMenuFetching = (): boolean => useAppSelector((state) => menuCall(state).isLoading);
