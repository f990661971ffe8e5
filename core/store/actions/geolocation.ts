import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Coordinates } from '../../domain/records/places';

export const updateUserCurrentGeolocation_SUCCESS = createAction<Coordinates>(
  'geolocation/updateUserCurrentGeolocation_SUCCESS',
);
/** Deletes the stored position, because the phone's present position is unknown. */
export const updateUserCurrentGeolocation_FAILURE = createAction('geolocation/updateUserCurrentGeolocation_FAILURE');

export const getUserCurrentGeolocationForMap_REQUEST = createAction(
  'geolocation/getUserCurrentGeolocationForMap_REQUEST',
  // If a newer request has started, the app ignores the older one's result.
  () => ({ payload: nanoid() }),
);
/** Centers the map on the phone's position. */
export const getUserCurrentGeolocationForMap_SUCCESS = createAction<Coordinates>(
  'geolocation/getUserCurrentGeolocationForMap_SUCCESS',
);
/** The map doesn't move. */
export const getUserCurrentGeolocationForMap_FAILURE = createAction(
  'geolocation/getUserCurrentGeolocationForMap_FAILURE',
);
/** Dispatched when the customer searches for an address instead, for example. */
export const getUserCurrentGeolocationForMap_CANCEL = createAction(
  'geolocation/getUserCurrentGeolocationForMap_CANCEL',
);

/** Such as "Chicago, IL". */
export const setSearchValue = createAction<{ searchValue: string }>('geolocation/setSearchValue');
/** Hides the message that no restaurant delivers to the address. */
export const resetDeliveryLocationRangeCheck = createAction('geolocation/resetDeliveryLocationRangeCheck');
