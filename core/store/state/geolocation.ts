import { EGeolocationOnMapEvent } from '../../domain/enums/places';
import type { PlaceLocationDetails, PlacePrediction } from '../../domain/records/places';

/** Both null while the position is not known. */
export type MaybePosition = { latitude: number | null; longitude: number | null };

export type GeolocationState = {
  geolocationOnMap: MaybePosition;
  /** What last moved the map. */
  geolocationOnMapMeta: { event: EGeolocationOnMapEvent };
  userCurrentGeolocation: MaybePosition;
  /** Set while the phone looks for its position, and the customer has asked for no other place since. */
  positionRequestId?: string;
  /** The last search for restaurants was answered, and found none. */
  isStoreSearchEmpty: boolean;
  /** The last search for restaurants was not answered. */
  hasStoreSearchFailed: boolean;
  locationPredictions: PlacePrediction[];
  isPlaceSearchEmpty: boolean;
  /** The delivery address that is being checked. */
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
