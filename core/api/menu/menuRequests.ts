import type { CoreConfig } from '../../CoreConfig';
import type { ApiRequest, CallMeta, QueryParams } from '../client/request';

const etagHeaders = (etag?: string) => (etag ? { Etag: etag, 'If-None-Match': etag } : undefined);

/**
 * Returns the response's ETag. If the app sends it with the next request, the back end can tell whether the data has
 * changed since.
 */
export const etagOf = (meta?: CallMeta): string | undefined => meta?.response?.headers.etag || undefined;

export const menuRequest = (params: QueryParams, etag: string | undefined, { brandId }: CoreConfig): ApiRequest => ({
  url: '/menu/products',
  params: { brand: brandId, ...params },
  headers: etagHeaders(etag),
});

/** Requests the images of the menu. With a `timestamp`, the back end may omit the images that are older. */
export const menuImagesRequest = (timestamp?: string): ApiRequest => ({ url: '/menu/images', params: { timestamp } });

export const unavailableItemsRequest = (
  locationId: string | undefined,
  etag: string | undefined,
  { brandId }: CoreConfig,
): ApiRequest => ({
  url: '/menu/unavailableMenuItems',
  params: { brandId, locationId, channelId: 'WEBOA' },
  headers: etagHeaders(etag),
  acceptsNotModified: true,
});
