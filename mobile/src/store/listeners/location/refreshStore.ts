import type { CoreApi, CoreDispatch, RootState } from '@corvane/core';
import { select } from '../../select/select';
import { searchStoresInBackground } from './searchStoresInBackground';

/** Searches around the chosen store, which brings its record up to date. Nothing when its position is not known. */
export function refreshStore(queryApi: CoreApi, dispatch: CoreDispatch, state: RootState) {
  const { latitude, longitude } = select.user.storeContactDetails(state) ?? {};
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  const center = { latitude, longitude };
  return { center, search: searchStoresInBackground(queryApi, dispatch, center) };
}
