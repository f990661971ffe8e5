export enum EGeocodingStatus {
  OK = 'OK',
}

export enum EGeocodingTypes {
  STREET = 'route',
  STREET_NUMBER = 'street_number',
  POSTAL_CODE = 'postal_code',
  LOCALITY = 'locality',
  POLITICAL = 'political',
  STATE = 'administrative_area_level_1',
  COUNTRY = 'country',
}

/** The reason for which the map was last moved. */
export enum EGeolocationOnMapEvent {
  INITIAL = 'INITIAL',
  MY_LOCATION = 'MY_LOCATION',
  ADDRESS_FIELD = 'ADDRESS_FIELD',
}
