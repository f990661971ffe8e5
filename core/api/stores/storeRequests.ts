import type { CoreConfig } from '../../CoreConfig';
import type { StoresByIdRequest } from '../../domain/records/store';
import type { ApiRequest } from '../client/request';
import { encodedPath } from '../client/urls';

/** Where to search for restaurants, and which page of the results to load. */
export type StoreSearchArgs = { lat?: number; long?: number; radius?: number; page?: number; limit?: number };

/** Creates the request for one page of the restaurants around a place. */
export const storeSearchRequest = (
  { lat, long, radius, page, limit }: StoreSearchArgs,
  config: CoreConfig,
): ApiRequest => ({
  url: '/stores',
  params: {
    lat,
    long,
    radius: radius || Number(config.locationRadius),
    brand: config.brandId,
    page,
    limit: limit || config.locationsStoreResponseSizePerQuery,
  },
  acceptsNotFound: true,
});

export const storeDetailsRequest = (locationId: string, { brandId }: CoreConfig): ApiRequest => ({
  url: encodedPath`/stores/${locationId}/details`,
  params: { brand: brandId },
});

export const storesByIdRequest = (body: StoresByIdRequest, brandId: string): ApiRequest => ({
  url: '/stores/location/search',
  method: 'POST',
  params: { brandId },
  body,
  acceptsNotFound: true,
});

/** Creates the request for the beers that a restaurant has on tap. */
export const tapListRequest = ({ locationId }: { locationId: string }): ApiRequest => ({
  url: encodedPath`/menu/beer/location/${locationId}`,
});
