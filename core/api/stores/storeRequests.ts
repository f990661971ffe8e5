import type { CoreConfig } from '../../CoreConfig';
import type { StoresByIdRequest } from '../../domain/records/store';
import type { ApiRequest } from '../client/request';
import { encodedPath } from '../client/urls';

export type StoreSearchArgs = { lat?: number; long?: number; radius?: number; page?: number; limit?: number };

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

/** The beers that a restaurant has on tap. */
export const tapListRequest = ({ locationId }: { locationId: string }): ApiRequest => ({
  url: encodedPath`/menu/beer/location/${locationId}`,
});
