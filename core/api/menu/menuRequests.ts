import type { CoreConfig } from '../../CoreConfig';
import type { ApiRequest, CallMeta, QueryParams } from '../client/request';

const etagHeaders = (etag?: string) => (etag ? { Etag: etag, 'If-None-Match': etag } : undefined);

/** Returns the ETag of a response. If the next request sends it, the back end can omit unchanged data. */
export const etagOf = (meta?: CallMeta): string | undefined => meta?.response?.headers.etag || undefined;

/** Creates the request for the menu. With the stored menu's `etag`, the back end can omit an unchanged menu. */
export const menuRequest = (params: QueryParams, etag: string | undefined, { brandId }: CoreConfig): ApiRequest => ({
  url: '/menu/products',
  params: { brand: brandId, ...params },
  headers: etagHeaders(etag),
});

/** Creates the request for the menu's images. With a `timestamp`, the back end may omit older images. */
export const menuImagesRequest = (timestamp?: string): ApiRequest => ({ url: '/menu/images', params: { timestamp } });

/**
 * Creates the request for a restaurant's sold-out products. With an `etag`, the back end can omit an unchanged list.
 */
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
