import { EGeolocationOnMapEvent } from '../../domain/enums/places';
import type { PlaceLocationDetails, PlacePrediction } from '../../domain/records/places';

/** Both values are `null` if the position is unknown. */
export type MaybePosition = { latitude: number | null; longitude: number | null };

export type GeolocationState = {
  geolocationOnMap: MaybePosition;
  /** What has moved the map, such as the search for an address. */
  geolocationOnMapMeta: { event: EGeolocationOnMapEvent };
  userCurrentGeolocation: MaybePosition;
  /** The request that centers the map on the phone's position. Without this id, the map no longer moves. */
  positionRequestId?: string;
  /** True if the last search has found no restaurants, or couldn't find the place that the customer has entered. */
  isStoreSearchEmpty: boolean;
  hasStoreSearchFailed: boolean;
  locationPredictions: PlacePrediction[];
  isPlaceSearchEmpty: boolean;
  /** The customer must still confirm this address. Empty if there is none. */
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
