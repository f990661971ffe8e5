import { type Call, CallFailure } from './inSteps';
import type { ApiRequest } from './request';

const NOT_FOUND = 404;

/** The answer, or nothing where there is none: some servers say so with a 404. */
export async function findAny<Answer>(request: ApiRequest, call: Call): Promise<Answer | undefined> {
  const { data, error } = await call.send<Answer>(request);
  if (error && error.status !== NOT_FOUND) throw new CallFailure(error);
  return data;
}
