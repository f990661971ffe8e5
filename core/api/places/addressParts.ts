import { EGeocodingTypes } from '../../domain/enums/places';
import type { ConfirmedAddress, GeocoderAddress, MapsPlace } from '../../domain/records/places';

const { STREET, STREET_NUMBER, APARTMENT, POSTAL_CODE, LOCALITY, BOROUGH, STATE, COUNTRY, POLITICAL } = EGeocodingTypes;

/** A missing part is an empty string. */
export function addressPartsOf({ address_components = [] }: MapsPlace) {
  const find = (...wanted: string[]) =>
    address_components.find(({ types }) => wanted.every((type) => types.includes(type)));
  const country = find(COUNTRY, POLITICAL);
  // Territories such as Guam have no states, and take the state's place in an address.
  const state = find(STATE, POLITICAL) ?? country;
  return {
    apartment: find(APARTMENT)?.long_name ?? '',
    streetNumber: find(STREET_NUMBER)?.long_name ?? '',
    street: find(STREET)?.long_name ?? '',
    zipCode: find(POSTAL_CODE)?.long_name ?? '',
    city: (find(LOCALITY, POLITICAL) ?? find(BOROUGH, POLITICAL))?.long_name ?? '',
    state: state?.long_name ?? '',
    stateCode: state?.short_name ?? '',
    countryName: country?.long_name ?? '',
    countryCode: country?.short_name ?? '',
  };
}

/** Converts a place from the maps service to the address format of the delivery check. */
export function getGeocoderAddress(place: MapsPlace): GeocoderAddress {
  const { streetNumber, street, zipCode, city, state, stateCode, countryName, countryCode } = addressPartsOf(place);
  return {
    line1: `${streetNumber} ${street}`,
    line2: '',
    line3: '',
    postalCode: zipCode,
    cityName: city,
    stateProvinceName: state,
    stateProvinceCode: stateCode,
    countryName,
    countryCode,
  };
}

/** True if state, street and house number match. The address may have a number that the place lacks. */
export function isAddressOfPlace({ addressLine1, state }: ConfirmedAddress, place: MapsPlace): boolean {
  const plain = (text: string) => text.trim().toLowerCase();
  const { streetNumber, street, state: placeState } = addressPartsOf(place);
  const hasStreet = streetNumber
    ? plain(addressLine1) === plain(`${streetNumber} ${street}`)
    : plain(addressLine1).includes(plain(street));
  return hasStreet && plain(state) === plain(placeState);
}
