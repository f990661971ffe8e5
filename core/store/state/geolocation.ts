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
  deviceRequest?: string;
  /** The last search for restaurants was answered, and found none. */
  hasFoundNoStores: boolean;
  /** The last search for restaurants was not answered. */
  hasStoreSearchFailed: boolean;
  locationPredictions: PlacePrediction[];
  hasFoundNoPredictions: boolean;
  /** The delivery address that is being checked. */
  currentDeliveryLocationDetails: Partial<PlaceLocationDetails>;
  isCurrentDeliveryLocationOutOfRange: boolean;
  searchValue: string;
};

export const geolocationInitialState: GeolocationState = {
  geolocationOnMap: { latitude: null, longitude: null },
  geolocationOnMapMeta: { event: EGeolocationOnMapEvent.INITIAL },
  userCurrentGeolocation: { latitude: null, longitude: null },
  hasFoundNoStores: false,
  hasStoreSearchFailed: false,
  locationPredictions: [],
  hasFoundNoPredictions: false,
  currentDeliveryLocationDetails: {},
  isCurrentDeliveryLocationOutOfRange: false,
  searchValue: '',
};
