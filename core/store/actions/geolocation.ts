import { createAction, nanoid } from '@reduxjs/toolkit';
import type { Coordinates } from '../../domain/records/places';

export const updateUserCurrentGeolocation_SUCCESS = createAction<Coordinates>(
  'geolocation/updateUserCurrentGeolocation_SUCCESS',
);
export const updateUserCurrentGeolocation_FAILURE = createAction('geolocation/updateUserCurrentGeolocation_FAILURE');

/** The payload identifies the request, so that a late answer is recognised. */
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
/** The customer has asked for another place, or has left. */
export const getUserCurrentGeolocationForMap_CANCEL = createAction(
  'geolocation/getUserCurrentGeolocationForMap_CANCEL',
);

export const setSearchValue = createAction<{ searchValue: string }>('geolocation/setSearchValue');
export const resetDeliveryLocationRangeCheck = createAction('geolocation/resetDeliveryLocationRangeCheck');
