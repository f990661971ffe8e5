/*
 * Registers the endpoints that find restaurants, return their details and beers, and check whether
 * an address gets delivery. Zod schemas describe the queries and bodies, so the handlers work with
 * numbers and complete objects. The handlers look up restaurants in the catalog and reshape them
 * into the responses. Both delivery endpoints convert their input to the same coordinates and
 * share `deliveryTo`.
 */
import type { Coordinates, DeliveryCheckResult, StoreSearchResponse } from '@corvane/core/domain';
import { z } from 'zod';
import { type Brand, brandSchema } from '../brand';
import type { AddEndpoint } from '../http/backEnd';
import { placeNear } from '../maps/places';
import type { Catalog } from './catalog';
import { tapListOf } from './samples/tapList';

// `z.coerce` would read an empty string as 0.
const numberText = (schema: z.ZodNumber) => z.string().min(1).transform(Number).pipe(schema);

const latitude = z.number().min(-90).max(90);
const longitude = z.number().min(-180).max(180);

/**
 * Query values arrive as text, hence `numberText`. The default for `page` applies when it is
 * missing, while an empty text is still rejected.
 */
const searchQuery = {
  brand: brandSchema,
  lat: numberText(latitude),
  long: numberText(longitude),
  radius: numberText(z.number().positive()),
  page: numberText(z.number().int().nonnegative()).default(0),
  limit: numberText(z.number().int().positive()),
};

const byIdRequest = z.strictObject({
  query: z.strictObject({ locationId: z.array(z.string()) }),
  page: z.int().nonnegative(),
  size: z.int().nonnegative(),
});

const deliveryRequest = z.strictObject({
  deliveryDetails: z.strictObject({
    time: z.iso.datetime(),
    locationDetails: z.strictObject({
      coordinates: z.strictObject({ lat: latitude, lon: longitude }),
      address: z.strictObject({
        line1: z.string(),
        line2: z.string().optional(),
        line3: z.string(),
        postalCode: z.string(),
        cityName: z.string(),
        stateProvinceName: z.string(),
        stateProvinceCode: z.string(),
        countryName: z.string(),
        countryCode: z.string(),
      }),
    }),
  }),
});

/**
 * Pages count from 0: page 1 of size 10 holds the items 10 to 19. A page past the end is empty,
 * and so is any page of size 0.
 */
const pageOf = <Item>(items: Item[], page: number, size: number) => items.slice(page * size, (page + 1) * size);

export function addStoreRoutes(endpoint: AddEndpoint, catalog: Catalog): void {
  endpoint('GET /stores', { query: searchQuery }, ({ brand, query }): StoreSearchResponse => {
    const { lat, long, radius, page, limit } = query;
    const found = catalog.storesAround(brand, { latitude: lat, longitude: long }, radius);
    // With 25 results and a limit of 10, page 1 isn't the last (20 < 25), but page 2 is (30 ≥ 25).
    // Without results, page 0 is already the last.
    return {
      locations: pageOf(found, page, limit),
      metadata: { pageNumber: page, isLastPage: (page + 1) * limit >= found.length, totalElements: found.length },
    };
  });

  endpoint('GET /stores/:id/details', { query: { brand: brandSchema } }, ({ brand, params }) =>
    catalog.storeOf(brand, params.id),
  );

  endpoint(
    'POST /stores/location/search',
    { query: { brandId: brandSchema }, body: byIdRequest },
    ({ brand, body }) => {
      // Filtering the brand's restaurants keeps the catalog's order, ignores unknown ids and
      // returns a restaurant once even if its id is repeated.
      const found = catalog.storesOf(brand).filter(({ storeId }) => body.query.locationId.includes(storeId));
      return pageOf(found, body.page, body.size);
    },
  );

  endpoint('GET /menu/beer/location/:id', {}, ({ brand, params }) => {
    const { storeId, additionalFeatures } = catalog.storeOf(brand, params.id);
    // Restaurants without a tap list get an empty object, so the response has the same shape for
    // all of them.
    return brand === 'ZAQ' && !additionalFeatures?.isGoLocation ? tapListOf(storeId) : { beersByType: {} };
  });

  function deliveryTo(brand: Brand, position: Coordinates): DeliveryCheckResult {
    const store = catalog.storeDeliveringTo(brand, position);
    if (!store) return { isInDeliveryZone: false };
    // The delivery address describes the place near the customer, and the pickup location
    // describes the restaurant. Without a known place, city and postal code stay `undefined`, but
    // delivery is still confirmed.
    const place = placeNear(position);
    const { addressLine1: line1, city, state: stateProvinceCode, zip: postalCode } = store.contactDetails ?? {};
    return {
      isInDeliveryZone: true,
      deliveryAddress: { address: { city: place?.city.name, postalCode: place?.zip } },
      storePickUpLocation: {
        id: store.storeId,
        address: { line1, city, stateProvinceCode, postalCode, countryCode: 'US' },
      },
    };
  }

  endpoint(
    'GET /delivery-location',
    { query: { latitude: numberText(latitude), longitude: numberText(longitude) } },
    ({ brand, query }) => deliveryTo(brand, query),
  );

  endpoint('POST /delivery-location', { query: { brandId: brandSchema }, body: deliveryRequest }, ({ brand, body }) => {
    // The body calls the longitude `lon`, unlike the rest of this code, so it is renamed here.
    const { lat, lon } = body.deliveryDetails.locationDetails.coordinates;
    return deliveryTo(brand, { latitude: lat, longitude: lon });
  });
}
