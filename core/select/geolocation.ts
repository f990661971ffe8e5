import type { PlaceLocationDetails } from '../domain/records/places';
import type { RootState } from '../store/RootState';
import { NO_FIELDS, NO_ITEMS } from './derive';

export const data = (state: RootState) => state.geolocation;

/** Where the app last moved the map, such as to a selected restaurant or a searched address. */
export const geolocationSelectedOnMap = (state: RootState) => data(state).geolocationOnMap;
/** What last moved the map: `MY_LOCATION`, `ADDRESS_FIELD` (any other place), or `INITIAL` after a reset. */
export const geolocationSelectedOnMapMeta = (state: RootState) => data(state).geolocationOnMapMeta;
/** The values are `null` if the device's position isn't known. */
export const userCurrentGeolocation = (state: RootState) => data(state).userCurrentGeolocation;

/** True while the app looks for the phone's position to center the map there. */
export const isLocating = (state: RootState) => !!data(state).positionRequestId;

/** Check `hasStoreSearchFailed` first, because a failed search may leave an old value. */
export const isStoreSearchEmpty = (state: RootState) => data(state).isStoreSearchEmpty;
export const hasStoreSearchFailed = (state: RootState) => data(state).hasStoreSearchFailed;
/** The address that the customer last searched for. */
export const searchValue = (state: RootState) => data(state).searchValue ?? '';
/** Suggested while the customer types an address. */
export const locationPredictions = (state: RootState) => data(state).locationPredictions ?? NO_ITEMS;
/** True if the app has no suggestion for the address that the customer has typed. */
export const isPlaceSearchEmpty = (state: RootState) => data(state).isPlaceSearchEmpty ?? false;

/** The delivery address, until the customer has confirmed it. Empty if there is none. */
export const currentDeliveryLocationDetails = (state: RootState): Partial<PlaceLocationDetails> =>
  data(state).currentDeliveryLocationDetails ?? NO_FIELDS;
/** True if no restaurant delivers to the searched address. */
export const isCurrentDeliveryLocationOutOfRange = (state: RootState) =>
  data(state).isCurrentDeliveryLocationOutOfRange ?? false;
