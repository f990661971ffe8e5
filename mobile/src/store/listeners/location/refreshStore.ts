import type { CoreApi, CoreDispatch, RootState } from '@corvane/core';
import { select } from '../../select/select';
import { searchStoresInBackground } from './searchStoresInBackground';

/** Updates the restaurant's data by a search around it. `undefined` if the restaurant's position isn't known. */
export function refreshStore(queryApi: CoreApi, dispatch: CoreDispatch, state: RootState) {
  const { latitude, longitude } = select.user.storeContactDetails(state) ?? {};
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  const center = { latitude, longitude };
  return { center, search: searchStoresInBackground(queryApi, dispatch, center) };
}
