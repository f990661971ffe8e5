/** The `status` of a successful response from the map service. */
export enum EGeocodingStatus {
  OK = 'OK',
}

/** The map service's names for the parts of an address. */
export enum EGeocodingTypes {
  STREET = 'route',
  STREET_NUMBER = 'street_number',
  POSTAL_CODE = 'postal_code',
  LOCALITY = 'locality',
  POLITICAL = 'political',
  STATE = 'administrative_area_level_1',
  COUNTRY = 'country',
}

/**
 * Where the map of restaurants last moved to. `ADDRESS_FIELD` stands for any place except the customer's own position.
 */
export enum EGeolocationOnMapEvent {
  INITIAL = 'INITIAL',
  MY_LOCATION = 'MY_LOCATION',
  ADDRESS_FIELD = 'ADDRESS_FIELD',
}
