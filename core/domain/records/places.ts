export type Coordinates = { latitude: number; longitude: number };

/** A place that is suggested while the customer types. */
export type PlacePrediction = {
  place_id: string;
  description?: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
};

export type PredictionsResponse = { predictions?: PlacePrediction[]; status?: string };

/** From the map service, such as the city or the postal code. */
export type AddressPart = { long_name: string; short_name: string; types: string[] };

/** As the map service sends it. */
export type MapsPlace = {
  place_id?: string;
  formatted_address?: string;
  address_components?: AddressPart[];
  geometry?: { location?: { lat: number; lng: number } };
};

export type PlaceDetailsResponse = { result?: MapsPlace; status?: string; error_message?: string };
export type GeocodingResponse = { results?: MapsPlace[]; status?: string };

/** In the format of the back end's delivery check. `getGeocoderAddress` creates it from a place. */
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

/** Whether a restaurant delivers to an address, and which one. */
export type DeliveryCheckResult = {
  isInDeliveryZone?: boolean;
  deliveryAddress?: { address?: { city?: string; postalCode?: string } };
  /** The restaurant that delivers to this address. */
  storePickUpLocation?: {
    id?: string;
    address?: { line1?: string; city?: string; stateProvinceCode?: string; postalCode?: string; countryCode?: string };
  };
};

/** An address that the customer must confirm. Unknown parts are empty strings. */
export type PlaceLocationDetails = {
  apartment: string;
  streetNumber: string;
  /** From the customer's search, if the map knows no house number there. */
  typedStreetNumber?: string;
  street: string;
  city: string;
  state: string;
  stateCode: string;
  zipCode: string;
  country: string;
  placeId: string;
};

/** From the form `ConfirmDeliveryAddress`. Stored as a `DeliveryAddress` if a restaurant delivers there. */
export type ConfirmedAddress = {
  addressLine1: string;
  addressLine2?: string;
  businessName?: string;
  city: string;
  state: string;
  zipCode: string;
};

/** As the app stores it, with details from the map service, such as the coordinates. */
export type DeliveryAddress = ConfirmedAddress & {
  placeId?: string;
  lat?: number;
  lng?: number;
  stateCode?: string;
  country?: string;
};
