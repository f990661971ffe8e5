import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/**
 * For the one-time code that confirms a phone number. Some servers refuse it with status 200, and say so only in one of the
 * fields that `verdicts` names.
 */
export const phoneCodeRequest = (
  url: string,
  body: object,
  { brandId }: CoreConfig,
  ...verdicts: string[]
): ApiRequest => ({
  url,
  method: 'POST',
  params: { brandId },
  body,
  isResponseBodyOptional: true,
  isFailure: (answer) => verdicts.some((name) => fieldAt(answer, name) === false),
});
