/*
 * Answers maps requests for address suggestions, for the details of one place, and for geocoding
 * by address, coordinates or postal code. Each endpoint is registered through `service`, which
 * checks headers, key and query before it calls the endpoint's own answer function. Apart from
 * postal codes, the results come from the fixed streets in `places`. The `place_id` of a
 * suggestion carries the typed house number, so a later details request finds the same address.
 */
import {
  EGeocodingStatus,
  EGeocodingTypes,
  type GeocodingResponse,
  type MapsPlace,
  type PlaceDetailsResponse,
  type PredictionsResponse,
} from '@corvane/core/domain';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { checked } from '../http/checked';
import { Refusal } from '../http/Refusal';
import {
  addressComponent,
  mapsPlaceOf,
  placeIdOf,
  placeNear,
  placesMatching,
  placeWithId,
  streetLineOf,
  townLineOf,
} from './places';

const MAX_RESULTS = 5;

/**
 * The names are in lower case because Node converts the names of incoming headers to lower case.
 */
const BACK_END_HEADERS = ['authorization', 'corv-api-key', 'session-id', 'brandid', 'channel-id', 'corv-channel'];

/**
 * A US code has five digits and can't start with 000. A Canadian code can have a space in the
 * middle and letters of either case.
 */
const POSTAL_CODES: Record<string, RegExp> = { US: /^(?!000)\d{5}$/, CA: /^[A-Z]\d[A-Z] ?\d[A-Z]\d$/i };

/**
 * The objects are strict, so a query that mixes two forms, such as `address` with `latlng`,
 * matches none of them.
 */
const geocodeQuery = z.union([
  z.strictObject({ address: z.string() }),
  z.strictObject({ latlng: z.string().regex(/^-?[\d.]+,-?[\d.]+$/), fields: z.string().optional() }),
  z.strictObject({ components: z.string().startsWith('postal_code:') }),
]);

const statusOf = (found: unknown[]) => (found.length > 0 ? EGeocodingStatus.OK : 'ZERO_RESULTS');

/** The sandbox accepts any postal code with a valid format. */
function postalAreas(components: string): MapsPlace[] {
  // "postal_code:60605|country:US" gives the code 60605 and the country US. If the text doesn't
  // match, `code` is empty and fits neither form, so the result is an empty list.
  const [, code = '', country] = /^postal_code:([^|]*)(?:\|country:(\w+))?$/.exec(components) ?? [];
  // Without a country, the code can fit either form. With one, only that country's form counts, so
  // 60605 with the country CA finds nothing.
  const exists = Object.entries(POSTAL_CODES).some(([key, form]) => (country ?? key) === key && form.test(code));
  return exists ? [{ address_components: [addressComponent([EGeocodingTypes.POSTAL_CODE], code)] }] : [];
}

function geocode(query: z.infer<typeof geocodeQuery>): MapsPlace[] {
  if ('components' in query) return postalAreas(query.components);
  if ('address' in query) return placesMatching(query.address).slice(0, MAX_RESULTS).map(mapsPlaceOf);
  const [latitude = 0, longitude = 0] = query.latlng.split(',').map(Number);
  const place = placeNear({ latitude, longitude });
  // The answer has the address of the nearest street but keeps the requested coordinates.
  return place ? [mapsPlaceOf({ ...place, latitude, longitude })] : [];
}

export function addMapsRoutes(server: FastifyInstance): void {
  function service<Query>(name: string, schema: z.ZodType<Query>, answer: (query: Query) => object): void {
    server.get<{ Querystring: Record<string, unknown> }>(`/maps/api/${name}/json`, async ({ query, headers }) => {
      const leaked = BACK_END_HEADERS.find((header) => header in headers);
      if (leaked) throw new Refusal(400, 'INVALID_REQUEST', `The header ${leaked} is for the back end alone`);
      // The key must be taken out first, because the strict schemas refuse unknown parameters.
      const { key, ...rest } = query;
      // The real maps service also responds with the HTTP status 200 if the key is invalid.
      if (key !== 'sandbox') return { status: 'REQUEST_DENIED', error_message: 'The key is not valid.' };
      return answer(checked('query', schema, rest));
    });
  }

  service(
    'place/autocomplete',
    z.strictObject({ input: z.string(), types: z.literal('address'), components: z.string() }),
    ({ input }): PredictionsResponse => {
      // The cut to five comes before the mapping, and the matches keep the order of the street
      // list.
      const predictions = placesMatching(input)
        .slice(0, MAX_RESULTS)
        .map((place) => ({
          place_id: placeIdOf(place),
          description: `${streetLineOf(place)}, ${townLineOf(place)}`,
          structured_formatting: { main_text: streetLineOf(place), secondary_text: townLineOf(place) },
        }));
      return { predictions, status: statusOf(predictions) };
    },
  );

  service(
    'place/details',
    z.strictObject({ place_id: z.string(), fields: z.string() }),
    ({ place_id }): PlaceDetailsResponse => {
      const place = placeWithId(place_id);
      // An unknown id gives an error status in the body, not an HTTP error.
      if (!place) return { status: 'INVALID_REQUEST', error_message: 'No such place.' };
      return { result: mapsPlaceOf(place), status: EGeocodingStatus.OK };
    },
  );

  service('geocode', geocodeQuery, (query): GeocodingResponse => {
    const results = geocode(query);
    return { results, status: statusOf(results) };
  });
}
