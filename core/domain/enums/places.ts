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
 * What last moved the map of restaurants: the customer's position, or an address from the search field. Closing the map
 * resets this to `INITIAL`.
 */
export enum EGeolocationOnMapEvent {
  INITIAL = 'INITIAL',
  MY_LOCATION = 'MY_LOCATION',
  ADDRESS_FIELD = 'ADDRESS_FIELD',
}
