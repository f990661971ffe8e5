import type { CoreConfig } from '../../CoreConfig';
import type { ApiRequest, QueryParams } from '../client/request';

export const mapsRequest = (
  { geocodingUrl, googleApiKey }: CoreConfig,
  service: 'place/autocomplete' | 'place/details' | 'geocode',
  params: QueryParams,
): ApiRequest => ({ url: `${geocodingUrl}/maps/api/${service}/json`, params: { ...params, key: googleApiKey } });
