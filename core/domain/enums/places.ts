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

/** Where the restaurant map last moved: to the phone's position, or to another place (`ADDRESS_FIELD`). */
export enum EGeolocationOnMapEvent {
  INITIAL = 'INITIAL',
  MY_LOCATION = 'MY_LOCATION',
  ADDRESS_FIELD = 'ADDRESS_FIELD',
}
