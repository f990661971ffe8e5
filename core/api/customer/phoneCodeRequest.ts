import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/** Creates the request that sends or checks a phone number's one-time code. */
export const phoneCodeRequest = (
  url: string,
  body: object,
  { brandId }: CoreConfig,
  /** Names of response fields. If one of these fields is false, the request has failed. */
  ...verdictFields: string[]
): ApiRequest => ({
  url,
  method: 'POST',
  params: { brandId },
  body,
  isResponseBodyOptional: true,
  // Check the response body, because some servers report a failure with status 200.
  isFailure: (responseBody) => verdictFields.some((name) => fieldAt(responseBody, name) === false),
});
