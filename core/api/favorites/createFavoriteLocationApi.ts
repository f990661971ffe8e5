/*
 * Loads the favorite restaurants and adds or removes one. Both changes run through `setFavorite`,
 * which passes the request to `changeFavorites` and can confirm the outcome by reading the list
 * again. After a success, `dispatchAfterSuccess` reports the change to the store with an action.
 * The getter instead reads the stored favorites before its request, to decide whether a 404 is
 * believable.
 */
import { createAction } from '@reduxjs/toolkit';
import type { CoreConfig } from '../../CoreConfig';
import type { FavoriteLocations } from '../../domain/records/favorites';
import * as selectFavoriteLocations from '../../select/favoriteLocations';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, createQueryFn } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { afterSuccess } from '../client/followUps';
import type { ApiRequest } from '../client/request';
import { changeFavorites } from './changeFavorites';

type LocationArgs = { location: { id: string } };
type ChangeResponse = { success?: boolean };
type FavoriteChange = { location: string; success: boolean };

export const SAVE_FAVORITE_LOCATION = 'saveFavoriteLocation';
export const REMOVE_FAVORITE_LOCATION = 'removeFavoriteLocation';
/** Only reports that a restaurant was added. Dispatching this action doesn't add it. */
export const saveToFavoriteLocationAction = createAction<FavoriteChange>(SAVE_FAVORITE_LOCATION);
/** Only reports that a restaurant was removed. Dispatching this action doesn't remove it. */
export const removeFromFavoriteLocationAction = createAction<FavoriteChange>(REMOVE_FAVORITE_LOCATION);

/**
 * Builds the `onQueryStarted` handler for both mutations. The remove action fits the parameter
 * type too, because both actions carry a `FavoriteChange`. The restaurant's id comes from the
 * arguments, because a `ChangeResponse` has only `success`.
 */
const dispatchAfterSuccess = (action: typeof saveToFavoriteLocationAction) =>
  afterSuccess<LocationArgs, ChangeResponse>((_response, { location }, { dispatch }) =>
    dispatch(action({ location: location.id, success: true })),
  );

export function createFavoriteLocationApi(api: RootApi, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const withoutRetries = { canUseV3, maxRetries: 0 };
  // `acceptsNotFound` is the default for `findResult`, where a missing list means that the
  // restaurant isn't listed. `getFavoriteLocation` overrides it.
  const listRequest: ApiRequest = {
    url: '/customer/account/preferences/favorite/locations',
    params: { brandId },
    acceptsNotFound: true,
  };

  // `isFavorite` is the state wanted at the end. It doesn't choose the request, so the caller must
  // pass a `request` that leads to this state. It is also part of the `id`, which keeps adding and
  // removing the same restaurant apart.
  const setFavorite = (isFavorite: boolean, { id }: LocationArgs['location'], request: ApiRequest, call: Call) =>
    changeFavorites<ChangeResponse>(
      call,
      {
        id: `favorite restaurant ${id}: ${isFavorite}`,
        request,
        // Succeeds if the list already shows the wanted state. For a removal, `isFavorite` is
        // false, so a restaurant that isn't listed gives false === false and thus a success. A
        // null list counts as not listed, which confirms a removal but not an addition.
        async findResult() {
          const favorites = await call.sendOrThrow<FavoriteLocations | null>(listRequest);
          const isListed = !!favorites?.locations?.some((location) => location.id === id);
          return isListed === isFavorite ? { success: true } : undefined;
        },
      },
      { defaultLocationId: id },
    );

  return addEndpoints(api, (build) => ({
    getFavoriteLocation: build.mutation<FavoriteLocations, void>({
      queryFn: createQueryFn(async (_, call) => {
        // A 404 means that the customer has no favorites. But if the app already knows some, the 404 is an error.
        const acceptsNotFound = !selectFavoriteLocations.list(call.state())?.length;
        // The empty list comes first, so that `locations` from the response replaces it. Spreading
        // null adds nothing, so a null response gives `{ locations: [] }`.
        return {
          locations: [],
          ...(await call.sendOrThrow<FavoriteLocations | null>({ ...listRequest, acceptsNotFound })),
        };
      }),
      extraOptions: { canUseV3 },
    }),

    saveFavoriteLocation: build.mutation<ChangeResponse, LocationArgs>({
      queryFn: createQueryFn((body, call) => {
        const url = '/customer/add/preferences/favorite/locations';
        // The POST sends the whole argument, `{ location: { id } }`, as its body.
        return setFavorite(true, body.location, { url, method: 'POST', params: { brandId }, body }, call);
      }),
      onQueryStarted: dispatchAfterSuccess(saveToFavoriteLocationAction),
      extraOptions: withoutRetries,
    }),

    removeFavoriteLocation: build.mutation<ChangeResponse, LocationArgs>({
      queryFn: createQueryFn(({ location }, call) => {
        const url = '/customer/remove/preferences/favorite/locations';
        // Unlike the POST, the DELETE has no body and names the restaurant in `params`.
        const params = { brandId, locationId: location.id };
        return setFavorite(false, location, { url, method: 'DELETE', params }, call);
      }),
      onQueryStarted: dispatchAfterSuccess(removeFromFavoriteLocationAction),
      extraOptions: withoutRetries,
    }),
  }));
}
