import type { CoreConfig } from '../../CoreConfig';
import { textAt } from '../../rules/values/isRecord';
import type { ApiRequest, QueryParams } from '../client/request';

/** Otherwise the service is overloaded, refuses the key or has failed, which says nothing about the place. */
const ANSWERED = ['OK', 'ZERO_RESULTS'];

export const mapsRequest = (
  { geocodingUrl, googleApiKey }: CoreConfig,
  service: 'place/autocomplete' | 'place/details' | 'geocode',
  params: QueryParams,
): ApiRequest => ({
  url: `${geocodingUrl}/maps/api/${service}/json`,
  params: { ...params, key: googleApiKey },
  isFailure: (answer) => !ANSWERED.includes(textAt(answer, 'status') ?? 'OK'),
});
