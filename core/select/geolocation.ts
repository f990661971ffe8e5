import type { PlaceLocationDetails } from '../domain/records/places';
import type { RootState } from '../store/RootState';
import { NO_FIELDS, NO_ITEMS } from './derive';

/** The whole slice `geolocation`. */
export const data = (state: RootState) => state.geolocation;

export const geolocationSelectedOnMap = (state: RootState) => data(state).geolocationOnMap;
export const geolocationSelectedOnMapMeta = (state: RootState) => data(state).geolocationOnMapMeta;
export const userCurrentGeolocation = (state: RootState) => data(state).userCurrentGeolocation;

/** True while the app looks for the phone's position to center the map there. */
export const isLocating = (state: RootState) => !!data(state).positionRequestId;

export const isStoreSearchEmpty = (state: RootState) => data(state).isStoreSearchEmpty;
export const hasStoreSearchFailed = (state: RootState) => data(state).hasStoreSearchFailed;
export const searchValue = (state: RootState) => data(state).searchValue ?? '';
export const locationPredictions = (state: RootState) => data(state).locationPredictions ?? NO_ITEMS;
export const isPlaceSearchEmpty = (state: RootState) => data(state).isPlaceSearchEmpty ?? false;

export const currentDeliveryLocationDetails = (state: RootState): Partial<PlaceLocationDetails> =>
  data(state).currentDeliveryLocationDetails ?? NO_FIELDS;
export const isCurrentDeliveryLocationOutOfRange = (state: RootState) =>
  data(state).isCurrentDeliveryLocationOutOfRange ?? false;
