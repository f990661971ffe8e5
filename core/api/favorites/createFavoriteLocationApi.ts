import { createAction } from '@reduxjs/toolkit';
import type { CoreConfig } from '../../CoreConfig';
import type { FavoriteError } from '../../domain/records/apiError';
import type { FavoriteLocations } from '../../domain/records/favorites';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { afterSuccess } from '../client/followUps';
import type { CallError } from '../client/request';
import { toFavoriteError } from './toFavoriteError';

type LocationArgs = { location: { id: string } };
type Announcement = { location: string; success: boolean };

export const SAVE_FAVORITE_LOCATION = 'saveFavoriteLocation';
export const REMOVE_FAVORITE_LOCATION = 'removeFavoriteLocation';
export const saveToFavoriteLocationAction = createAction<Announcement>(SAVE_FAVORITE_LOCATION);
export const removeFromFavoriteLocationAction = createAction<Announcement>(REMOVE_FAVORITE_LOCATION);

const transformErrorResponse = (error: CallError, _meta: unknown, { location }: LocationArgs): FavoriteError => ({
  defaultLocationId: location.id,
  ...toFavoriteError(error),
});

const announce = (action: typeof saveToFavoriteLocationAction) =>
  afterSuccess<LocationArgs, { success?: boolean }>(
    (answer, { location }, { dispatch }) =>
      answer?.success && dispatch(action({ location: location.id, success: true })),
  );

export function createFavoriteLocationApi(api: RootApi, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const once = { canUseV3, maxRetries: 0 };

  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getFavoriteLocation: build.mutation<FavoriteLocations, void>({
        query: () => ({ url: '/customer/account/preferences/favorite/locations', params: { brandId } }),
        extraOptions: { canUseV3 },
      }),

      saveFavoriteLocation: build.mutation<{ success?: boolean }, LocationArgs>({
        query: (body) => ({
          url: '/customer/add/preferences/favorite/locations',
          method: 'POST',
          params: { brandId },
          body,
        }),
        transformErrorResponse,
        onQueryStarted: announce(saveToFavoriteLocationAction),
        extraOptions: once,
      }),

      removeFavoriteLocation: build.mutation<{ success?: boolean }, LocationArgs>({
        query: ({ location }) => ({
          url: '/customer/remove/preferences/favorite/locations',
          method: 'DELETE',
          params: { brandId, locationId: location.id },
        }),
        transformErrorResponse,
        onQueryStarted: announce(removeFromFavoriteLocationAction),
        extraOptions: once,
      }),
    }),
  });
  return asFamily(injected);
}
