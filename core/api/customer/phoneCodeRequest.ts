import type { CoreConfig } from '../../CoreConfig';
import { fieldAt } from '../../rules/values/isRecord';
import type { ApiRequest } from '../client/request';

/** Some servers answer with status 200 even if they have sent no code, or if the entered one is wrong. */
const isFailure = (answer: unknown) => fieldAt(answer, 'isValid') === false || fieldAt(answer, 'success') === false;

/** For the one-time code that confirms a phone number. */
export const phoneCodeRequest = (url: string, body: object, { brandId }: CoreConfig): ApiRequest => ({
  url,
  method: 'POST',
  params: { brandId },
  body,
  isFailure,
  needsNoAnswer: true,
});
