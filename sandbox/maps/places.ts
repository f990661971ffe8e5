/*
 * Holds a fixed list of streets and finds places in it by text, by id or by position. `STREETS` is
 * built once from the sample cities, and a place's index in it is part of the place id. Searches
 * return a street with the house number that the customer typed, and `placeIdOf` and `placeWithId`
 * carry that number from one request to the next. `mapsPlaceOf` converts a place to the format of
 * the maps service.
 */
import { type Coordinates, EGeocodingTypes, type MapsPlace } from '@corvane/core/domain';
import { CITIES, type City, FAR_TOWNS } from '../catalog/samples/cities';
import { milesBetween } from '../catalog/stores/distance';

export type Place = Coordinates & {
  /**
   * The position in `STREETS`, which `placeWithId` uses for its lookup.
   */
  index: number;
  /** Missing if the street has no house numbers. */
  number?: number;
  street: string;
  district: string;
  zip?: string;
  city: City;
};

const MAX_MILES_FROM_A_STREET = 25;

/**
 * A site at number 124 becomes a place at number 224, and moves north by 0.001 degrees, about 110
 * metres.
 */
const streetsOf = (city: City) =>
  city.sites.map(([district, number, street, zip, latitude, longitude]) => ({
    city,
    district,
    street,
    zip,
    // The addresses in `city.sites` can be restaurants, so use the next block.
    number: number + 100,
    latitude: latitude + 0.001,
    longitude,
  }));

/** Incomplete addresses: one without house numbers, and one without a postal code. */
const INCOMPLETE_PLACES = CITIES.slice(0, 1).flatMap((city) => [
  { city, district: 'Museum Campus', street: 'Lakefront Trail', zip: '60605', latitude: 41.8655, longitude: -87.6135 },
  { city, district: 'Navy Pier', street: 'Lighthouse Quay', number: 8, latitude: 41.8917, longitude: -87.6035 },
]);

/**
 * The index follows from the order here, so a city added in the middle changes the ids of all
 * places after it.
 */
const STREETS: Place[] = [...[...CITIES, ...FAR_TOWNS].flatMap(streetsOf), ...INCOMPLETE_PLACES].map(
  (place, index) => ({ ...place, index }),
);

/**
 * Only short forms that don't begin the full word need a row. "mad" for "madison" already matches
 * as a prefix.
 */
const ABBREVIATIONS: Record<string, string> = { blvd: 'boulevard', rd: 'road', ln: 'lane', nyc: 'ny' };

const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z0-9]+/g) ?? [];

/** Such as "77 West Madison Street". */
export const streetLineOf = ({ number, street }: Place) => (number ? `${number} ${street}` : street);

/** Such as "Chicago, IL, USA". */
export const townLineOf = ({ city }: Place) => `${city.name}, ${city.stateCode}, USA`;

/**
 * For example, "place-3-224". The number is 0 if the street has no house numbers.
 */
export const placeIdOf = ({ index, number = 0 }: Place) => `place-${index}-${number}`;

/** Streets without house numbers stay unchanged. */
const houseIn = (street: Place, number?: string): Place =>
  number && street.number ? { ...street, number: Number(number) } : street;

export function placeWithId(id: string): Place | undefined {
  // If the id has another format, `index` is undefined, `Number` gives NaN, and the lookup finds
  // no street.
  const [, index, number] = /^place-(\d+)-(\d+)$/.exec(id) ?? [];
  const street = STREETS[Number(index)];
  return street && houseIn(street, number);
}

/** "12 mad chi" finds "12 West Madison Street" in Chicago. */
export function placesMatching(text: string): Place[] {
  // Leading digits count as a house number only if text with a letter follows. A lone "60605" is
  // therefore searched as a word and can match a postal code.
  const [, number, rest = text] = /^\s*(\d{1,5})\s+(.*[a-z].*)$/i.exec(text) ?? [];
  // `Object.hasOwn` keeps typed words such as "constructor" from finding members that each object
  // inherits.
  const typed = wordsOf(rest).map((word) => (Object.hasOwn(ABBREVIATIONS, word) ? ABBREVIATIONS[word] : word) ?? word);
  // `every` is true for an empty list, so without this line a text without words would match all
  // streets.
  if (typed.length === 0) return [];
  return STREETS.filter((place) => {
    const known = wordsOf(
      `${streetLineOf(place)} ${townLineOf(place)} ${place.district} ${place.city.state} ${place.zip ?? ''}`,
    );
    // Each typed word must begin some known word, in any order: "mad" begins "madison", and "chi"
    // begins "chicago".
    return typed.every((word) => known.some((knownWord) => knownWord.startsWith(word)));
  }).map((place) => houseIn(place, number));
}

/** Returns `undefined` if all places are too far away. */
export function placeNear(position: Coordinates): Place | undefined {
  const miles = (place: Place) => milesBetween(position, place);
  // `filter` returns a new array, so `sort` doesn't disturb the order of `STREETS`, on which the
  // ids depend.
  return STREETS.filter((place) => miles(place) <= MAX_MILES_FROM_A_STREET).sort((a, b) => miles(a) - miles(b))[0];
}

export const addressComponent = (types: string[], name: string, shortName = name) => ({
  long_name: name,
  short_name: shortName,
  types,
});

/**
 * Places without a house number or postal code lack that component, and the formatted address
 * leaves it out too.
 */
export function mapsPlaceOf(place: Place): MapsPlace {
  const { STREET_NUMBER, STREET, LOCALITY, STATE, COUNTRY, POSTAL_CODE, POLITICAL } = EGeocodingTypes;
  const { city, zip } = place;
  return {
    place_id: placeIdOf(place),
    formatted_address: `${streetLineOf(place)}, ${city.name}, ${city.stateCode}${zip ? ` ${zip}` : ''}, USA`,
    geometry: { location: { lat: place.latitude, lng: place.longitude } },
    address_components: [
      ...(place.number ? [addressComponent([STREET_NUMBER], String(place.number))] : []),
      addressComponent([STREET], place.street),
      addressComponent([LOCALITY, POLITICAL], city.name),
      addressComponent([STATE, POLITICAL], city.state, city.stateCode),
      addressComponent([COUNTRY, POLITICAL], 'United States', 'US'),
      ...(zip ? [addressComponent([POSTAL_CODE], zip)] : []),
    ],
  };
}
