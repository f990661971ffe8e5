/** The `status` of a successful response from the map service. */
export enum EGeocodingStatus {
  OK = 'OK',
}

/** The map service's names for the parts of an address. */
export enum EGeocodingTypes {
  STREET = 'route',
  STREET_NUMBER = 'street_number',
  POSTAL_CODE = 'postal_code',
  /** The apartment, suite or floor. */
  SUBPREMISE = 'subpremise',
  LOCALITY = 'locality',
  /** A borough, such as Brooklyn. Its addresses can lack the city (`LOCALITY`). */
  SUBLOCALITY = 'sublocality',
  POLITICAL = 'political',
  STATE = 'administrative_area_level_1',
  COUNTRY = 'country',
}

/**
 * The event that last moved the restaurant map: to the customer's position (`MY_LOCATION`) or to another place
 * (`ADDRESS_FIELD`). When the map closes, the app resets this to `INITIAL`.
 */
export enum EGeolocationOnMapEvent {
  INITIAL = 'INITIAL',
  MY_LOCATION = 'MY_LOCATION',
  ADDRESS_FIELD = 'ADDRESS_FIELD',
}
