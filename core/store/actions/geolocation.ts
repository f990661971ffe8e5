import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Coordinates } from '../../domain/records/places';

/** Stores the phone's position. */
export const updateUserCurrentGeolocation_SUCCESS = createAction<Coordinates>(
  'geolocation/updateUserCurrentGeolocation_SUCCESS',
);
/** Deletes the stored position, because the phone's present position is unknown. */
export const updateUserCurrentGeolocation_FAILURE = createAction('geolocation/updateUserCurrentGeolocation_FAILURE');

/** Dispatched when the app starts to look for the phone's position, to center the map on it. */
export const getUserCurrentGeolocationForMap_REQUEST = createAction(
  'geolocation/getUserCurrentGeolocationForMap_REQUEST',
  // Give each request an id. If a newer request has started, the app ignores the older one's result.
  () => ({ payload: nanoid() }),
);
/** Centers the map on the phone's position. */
export const getUserCurrentGeolocationForMap_SUCCESS = createAction<Coordinates>(
  'geolocation/getUserCurrentGeolocationForMap_SUCCESS',
);
/** Dispatched if the phone's position wasn't found. The map doesn't move. */
export const getUserCurrentGeolocationForMap_FAILURE = createAction(
  'geolocation/getUserCurrentGeolocationForMap_FAILURE',
);
/**
 * Stops `getUserCurrentGeolocationForMap` from moving the map to the phone's position, for example because the customer
 * searches for an address instead.
 */
export const getUserCurrentGeolocationForMap_CANCEL = createAction(
  'geolocation/getUserCurrentGeolocationForMap_CANCEL',
);

/** Stores the text of the customer's address search, such as "Chicago, IL". */
export const setSearchValue = createAction<{ searchValue: string }>('geolocation/setSearchValue');
/**
 * Deletes the result of the delivery range check. This hides the message that no restaurant delivers to the address.
 */
export const resetDeliveryLocationRangeCheck = createAction('geolocation/resetDeliveryLocationRangeCheck');
