import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/**
 * Creates a request about the one-time code that confirms a phone number. Some servers reject it with status 200. Then
 * one of the `verdictFields` is false.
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
