export type Coordinates = { latitude: number; longitude: number };

/** A place that is suggested while the customer types. */
export type PlacePrediction = {
  place_id: string;
  description?: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

/** The map service's response with the addresses that match what the customer has typed. */
export type PredictionsResponse = { predictions?: PlacePrediction[]; status?: string };

/** A part of an address from the map service, such as the city or the postal code. */
export type AddressPart = { long_name: string; short_name: string; types: string[] };

/** A place, as the map service sends it. */
export type MapsPlace = {
  place_id?: string;
  formatted_address?: string;
  address_components?: AddressPart[];
  geometry?: { location?: { lat: number; lng: number } };
};

export type PlaceDetailsResponse = { result?: MapsPlace; status?: string; error_message?: string };
export type GeocodingResponse = { results?: MapsPlace[]; status?: string };

/**
 * An address in the format of the back end's delivery check. `getGeocoderAddress` converts a place from the map service
 * (geocoder) to this format.
 */
export type GeocoderAddress = {
  line1: string;
  line2?: string;
  line3: string;
  postalCode: string;
  cityName: string;
  stateProvinceName: string;
  stateProvinceCode: string;
  countryName: string;
  countryCode: string;
};

/** The result of a delivery check: whether a restaurant delivers to an address, and which restaurant does. */
export type DeliveryCheckResult = {
  isInDeliveryZone?: boolean;
  deliveryAddress?: { address?: { city?: string; postalCode?: string } };
  /** The restaurant that delivers to this address. */
  storePickUpLocation?: {
    id?: string;
    address?: { line1?: string; city?: string; stateProvinceCode?: string; postalCode?: string; countryCode?: string };
  };
};

/** A delivery address that the app has found, for the customer to confirm. Unknown parts are empty strings. */
export type PlaceLocationDetails = {
  apartment: string;
  streetNumber: string;
  street: string;
  city: string;
  state: string;
  stateCode: string;
  zipCode: string;
  country: string;
  placeId: string;
};

/**
 * The address from the form `ConfirmDeliveryAddress`. If a restaurant delivers there, the app stores the address as a
 * `DeliveryAddress`.
 */
export type ConfirmedAddress = {
  addressLine1: string;
  addressLine2?: string;
  businessName?: string;
  city: string;
  state: string;
  zipCode: string;
};

/**
 * The delivery address that the app stores. This is a `ConfirmedAddress` with details from the map service, such as the
 * coordinates.
 */
export type DeliveryAddress = ConfirmedAddress & {
  placeId?: string;
  lat?: number;
  lng?: number;
  stateCode?: string;
  country?: string;
};
