import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/** For sending a one-time code to a phone number, and for checking the code. */
export const phoneCodeRequest = (
  url: string,
  body: object,
  { brandId }: CoreConfig,
  /** If one of these response fields is false, the request has failed. */
  ...verdictFields: string[]
): ApiRequest => ({
  url,
  method: 'POST',
  params: { brandId },
  body,
  isResponseBodyOptional: true,
  // Some servers report a failure with status 200.
  isFailure: (responseBody) => verdictFields.some((name) => fieldAt(responseBody, name) === false),
});
