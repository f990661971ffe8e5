/** The `status` of a successful response from the map service. */
export enum EGeocodingStatus {
  OK = 'OK',
}

/** The map service's names for the parts of an address. */
export enum EGeocodingTypes {
  STREET = 'route',
  STREET_NUMBER = 'street_number',
  POSTAL_CODE = 'postal_code',
  APARTMENT = 'subpremise',
  LOCALITY = 'locality',
  /** Such as Brooklyn. Addresses there can lack the city (`LOCALITY`). */
  BOROUGH = 'sublocality',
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
