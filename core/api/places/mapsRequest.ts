import type { CoreConfig } from '../../CoreConfig';
import { textAt } from '../../rules/values/isRecord';
import type { ApiRequest, QueryParams } from '../client/request';

/** Values of `status` in the response body. The HTTP status is 200 even after an error. */
const SUCCESS_STATUSES = ['OK', 'ZERO_RESULTS'];

export const mapsRequest = (
  { geocodingUrl, googleApiKey }: CoreConfig,
  service: 'place/autocomplete' | 'place/details' | 'geocode',
  params: QueryParams,
): ApiRequest => ({
  url: `${geocodingUrl}/maps/api/${service}/json`,
  params: { ...params, key: googleApiKey },
  isFailure: (responseBody) => !SUCCESS_STATUSES.includes(textAt(responseBody, 'status') ?? 'OK'),
});
