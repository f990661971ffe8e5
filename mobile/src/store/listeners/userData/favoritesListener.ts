import type { ListenerRegistrar } from '@corvane/core';
import { select } from '../../select/select';

/** Loads the favorites when a newly loaded app configuration enables them. */
export const addFavoritesListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      endpoints.getAppVersion.matchFulfilled(action) &&
      select.favoriteItems.areFavoritesEnabled(state) &&
      !select.favoriteItems.areFavoritesEnabled(before),
    effect: (_action, { dispatch }) => void dispatch(endpoints.getFavoriteItems.initiate(undefined, { track: false })),
  });
