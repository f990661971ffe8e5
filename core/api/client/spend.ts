import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import type { ApiError } from '../../domain/records/apiError';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './inSteps';
import type { ApiRequest, CallError } from './request';

type Deed<Answer, Result> = {
  /** Names the deed, so that a further try first looks whether this one has gone through. */
  id: string;
  /** Its endpoint declares `maxRetries: 0`, since a repeat could spend again. */
  request: ApiRequest;
  /** Nothing when the answer does not say that the deed was done. */
  resultOf: (answer: Answer | null) => Result | undefined;
  /** The balance that the deed changes, as far as the app knows it. */
  balance?: number;
  /** Reads balance, list or history anew, and gives the result if it can be seen there. `before` is the old balance. */
  lookUp: (before?: number) => Promise<Result | undefined>;
  /** What `lookUp` finds can only come from this deed. */
  isProof?: boolean;
};

/** By customer and deed, the balance before the first try: the known one may have grown since, by that very deed. */
const inDoubt = new Map<string, number | undefined>();

const outcomeUnknown = (message: ECustomErrorMessage): CallError => ({
  status: 'CUSTOM_ERROR',
  error: 'The call has no answer',
  data: { message },
  isOutcomeUnknown: true,
});

/** Only a refusal says that nothing has happened. */
const isRefusal = ({ status, isUnsent }: ApiError): boolean =>
  isUnsent || status === 'CUSTOM_ERROR' || (typeof status === 'number' && status < 500);

/**
 * Buys, reloads, refunds, claims or cancels something. When no answer comes, or one that settles nothing, it finds out
 * what has happened. Its error then has `isOutcomeUnknown`, and words for the customer.
 */
export async function spend<Answer, Result>(call: Call, deed: Deed<Answer, Result>): Promise<Result> {
  const { request, resultOf } = deed;
  const id = `${selectUser.userDetails(call.state()).customerId} ${deed.id}`;
  const before = inDoubt.get(id) ?? deed.balance;
  const lookUp = () =>
    deed.lookUp(before).catch(() => {
      throw new CallFailure(outcomeUnknown(ECustomErrorMessage.MAY_HAVE_HAPPENED));
    });

  const earlier = inDoubt.has(id) ? await lookUp() : undefined;
  inDoubt.delete(id);
  if (earlier) return earlier;

  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const { data, error } = await call.send<Answer | null>(request);
  if (error && isRefusal(error)) {
    // Browsers and phones repeat a request whose connection broke, so the refusal may be about the repeat.
    const done = deed.isProof && !error.isUnsent ? await deed.lookUp(before).catch(() => undefined) : undefined;
    if (done) return done;
    throw new CallFailure(error);
  }
  const result = error ? undefined : resultOf(data);
  if (result) return result;

  inDoubt.set(id, before);
  const seen = await lookUp();
  // The back end may only be slow, so the doubt stays until the next try.
  if (!seen) throw new CallFailure(outcomeUnknown(ECustomErrorMessage.SEEMS_NOT_TO_HAVE_HAPPENED));
  inDoubt.delete(id);
  return seen;
}
