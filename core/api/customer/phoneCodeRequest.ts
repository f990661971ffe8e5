import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/**
 * Creates a request that sends or checks the one-time code for a phone number. If one of the `verdictFields` in the
 * response is false, the call fails, because some servers report a failure with status 200.
 */
export const phoneCodeRequest = (
  url: string,
  body: object,
  { brandId }: CoreConfig,
  ...verdictFields: string[]
): ApiRequest => ({
  url,
  method: 'POST',
  params: { brandId },
  body,
  isResponseBodyOptional: true,
  isFailure: (responseBody) => verdictFields.some((name) => fieldAt(responseBody, name) === false),
});
