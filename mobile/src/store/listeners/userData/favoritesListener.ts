import type { ListenerRegistrar } from '@corvane/core';
import { select } from '../../select/select';

/**
 * Loads the favorites when a new configuration enables them. If they were already enabled, they are loaded at the app's
 * start or after the sign-in.
 */
export const addFavoritesListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      endpoints.getAppVersion.matchFulfilled(action) &&
      select.favoriteItems.areFavoritesEnabled(state) &&
      !select.favoriteItems.areFavoritesEnabled(before),
    effect: (_action, { dispatch }) => void dispatch(endpoints.getFavoriteItems.initiate(undefined, { track: false })),
  });
