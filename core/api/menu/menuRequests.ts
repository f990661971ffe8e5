import type { CoreConfig } from '../../CoreConfig';
import type { ApiRequest, CallMeta, QueryParams } from '../client/request';

const etagHeaders = (etag?: string) => (etag ? { Etag: etag, 'If-None-Match': etag } : undefined);

/** If the next request sends the ETag, the back end can omit unchanged data. */
export const etagOf = (meta?: CallMeta): string | undefined => meta?.response?.headers.etag || undefined;

export const menuRequest = (params: QueryParams, etag: string | undefined, { brandId }: CoreConfig): ApiRequest => ({
  url: '/menu/products',
  params: { brand: brandId, ...params },
  headers: etagHeaders(etag),
});

/** With a `timestamp`, the back end may omit older images. */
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
