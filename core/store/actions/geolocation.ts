import { createAction } from '@reduxjs/toolkit';
import type { Coordinates } from '../../domain/records/places';

/** The names under which the loading register follows the two position requests. */
export const GET_USER_SEARCH_GEOCODED_LOCATION_FOR_MAP = 'geolocation/getUserCurrentGeolocationForMap';
export const UPDATE_USER_SEARCH_GEOCODED_LOCATION_FOR_MAP = 'geolocation/updateUserCurrentGeolocation';

export const getUserCurrentGeolocationForMap = createAction(`${GET_USER_SEARCH_GEOCODED_LOCATION_FOR_MAP}_REQUEST`);
export const updateUserCurrentGeolocation = createAction(`${UPDATE_USER_SEARCH_GEOCODED_LOCATION_FOR_MAP}_REQUEST`);
export const updateUserCurrentGeolocation_SUCCESS = createAction<Coordinates>(
  `${UPDATE_USER_SEARCH_GEOCODED_LOCATION_FOR_MAP}_SUCCESS`,
);
export const setSearchValue = createAction<{ searchValue: string }>('geolocation/setSearchValue');
export const resetDeliveryLocationRangeCheck = createAction('geolocation/resetDeliveryLocationRangeCheck');
export const pickCurrentLocation = createAction('geolocation/pickCurrentLocation');
