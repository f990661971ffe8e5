import { EGeolocationOnMapEvent } from '../../domain/enums/places';
import type { PlaceLocationDetails, PlacePrediction } from '../../domain/records/places';

/** A position. Both values are `null` if the position is unknown. */
export type MaybePosition = { latitude: number | null; longitude: number | null };

/** The customer's position, and the state of the restaurant map and its searches. */
export type GeolocationState = {
  geolocationOnMap: MaybePosition;
  /** What has moved the map, such as the search for an address. */
  geolocationOnMapMeta: { event: EGeolocationOnMapEvent };
  userCurrentGeolocation: MaybePosition;
  /**
   * The id of the running request that centers the map on the phone's position. If this id is deleted, the request no
   * longer moves the map.
   */
  positionRequestId?: string;
  /** True if the last search has found no restaurants, or couldn't find the place that the customer has entered. */
  isStoreSearchEmpty: boolean;
  /** True if the last search for restaurants has failed, for example without a connection. */
  hasStoreSearchFailed: boolean;
  locationPredictions: PlacePrediction[];
  isPlaceSearchEmpty: boolean;
  /**
   * The delivery address from the place search or the phone's position. The customer must still confirm this address.
   * Empty if there is none.
   */
  currentDeliveryLocationDetails: Partial<PlaceLocationDetails>;
  isCurrentDeliveryLocationOutOfRange: boolean;
  searchValue: string;
};

export const geolocationInitialState: GeolocationState = {
  geolocationOnMap: { latitude: null, longitude: null },
  geolocationOnMapMeta: { event: EGeolocationOnMapEvent.INITIAL },
  userCurrentGeolocation: { latitude: null, longitude: null },
  isStoreSearchEmpty: false,
  hasStoreSearchFailed: false,
  locationPredictions: [],
  isPlaceSearchEmpty: false,
  currentDeliveryLocationDetails: {},
  isCurrentDeliveryLocationOutOfRange: false,
  searchValue: '',
};
