import type { CoreApi, CoreDispatch, RootState } from '@corvane/core';
import { select } from '../../select/select';
import { searchStoresInBackground } from './searchStoresInBackground';

/**
 * Refetches the chosen restaurant's data, by searching for restaurants around it. Returns the search and its center, or
 * `undefined` if the restaurant's position isn't known.
 */
export function refreshStore(queryApi: CoreApi, dispatch: CoreDispatch, state: RootState) {
  const { latitude, longitude } = select.user.storeContactDetails(state) ?? {};
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  const center = { latitude, longitude };
  return { center, search: searchStoresInBackground(queryApi, dispatch, center) };
}
