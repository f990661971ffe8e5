import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Coordinates } from '../../domain/records/places';

export const updateUserCurrentGeolocation_SUCCESS = createAction<Coordinates>(
  'geolocation/updateUserCurrentGeolocation_SUCCESS',
);
export const updateUserCurrentGeolocation_FAILURE = createAction('geolocation/updateUserCurrentGeolocation_FAILURE');

/**
 * Dispatched when the app begins to look for the phone's position, to center the map on it. The payload is an id, which
 * is used to ignore stale results.
 */
export const getUserCurrentGeolocationForMap_REQUEST = createAction(
  'geolocation/getUserCurrentGeolocationForMap_REQUEST',
  () => ({ payload: nanoid() }),
);
export const getUserCurrentGeolocationForMap_SUCCESS = createAction<Coordinates>(
  'geolocation/getUserCurrentGeolocationForMap_SUCCESS',
);
export const getUserCurrentGeolocationForMap_FAILURE = createAction(
  'geolocation/getUserCurrentGeolocationForMap_FAILURE',
);
/**
 * Dispatched if the map must not move to the phone's position any more: the customer has searched for another place,
 * has left the page, or hasn't given the permission.
 */
export const getUserCurrentGeolocationForMap_CANCEL = createAction(
  'geolocation/getUserCurrentGeolocationForMap_CANCEL',
);

export const setSearchValue = createAction<{ searchValue: string }>('geolocation/setSearchValue');
export const resetDeliveryLocationRangeCheck = createAction('geolocation/resetDeliveryLocationRangeCheck');
