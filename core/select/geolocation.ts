import type { PlaceLocationDetails } from '../domain/records/places';
import type { RootState } from '../store/RootState';
import { NO_FIELDS, NO_ITEMS } from './derive';

/** The whole `geolocation` slice: the customer's position, and the state of the restaurant map and its searches. */
export const data = (state: RootState) => state.geolocation;

/** The position to which the app last moved the map, such as that of a selected restaurant or a searched address. */
export const geolocationSelectedOnMap = (state: RootState) => data(state).geolocationOnMap;
/**
 * What last moved the map: `event` is `MY_LOCATION` for the phone's position, and `ADDRESS_FIELD` for another place,
 * such as a searched address. `INITIAL` if the map hasn't moved yet, or after a reset.
 */
export const geolocationSelectedOnMapMeta = (state: RootState) => data(state).geolocationOnMapMeta;
/** The device's position. Its values are `null` if it isn't known. */
export const userCurrentGeolocation = (state: RootState) => data(state).userCurrentGeolocation;

/** True while the app looks for the phone's position to center the map there. */
export const isLocating = (state: RootState) => !!data(state).positionRequestId;

/**
 * True if the last search found no restaurants or no such address. Check `hasStoreSearchFailed` first, because a failed
 * search may leave an old value.
 */
export const isStoreSearchEmpty = (state: RootState) => data(state).isStoreSearchEmpty;
export const hasStoreSearchFailed = (state: RootState) => data(state).hasStoreSearchFailed;
/** The address that the customer last searched for. */
export const searchValue = (state: RootState) => data(state).searchValue ?? '';
/** The places that the app suggests while the customer types an address. */
export const locationPredictions = (state: RootState) => data(state).locationPredictions ?? NO_ITEMS;
/** True if the app has found no places to suggest for what the customer has typed. */
export const isPlaceSearchEmpty = (state: RootState) => data(state).isPlaceSearchEmpty ?? false;

/** The delivery address that the app has found, but the customer hasn't confirmed yet. Empty if there is none. */
export const currentDeliveryLocationDetails = (state: RootState): Partial<PlaceLocationDetails> =>
  data(state).currentDeliveryLocationDetails ?? NO_FIELDS;
/** True if no restaurant delivers to the address that the customer has searched for. */
export const isCurrentDeliveryLocationOutOfRange = (state: RootState) =>
  data(state).isCurrentDeliveryLocationOutOfRange ?? false;
