import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { failureKind, isTurnedDown } from '../../rules/errors/failureKind';
import { isLongAgo } from '../../rules/time/isLongAgo';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './inSteps';
import type { ApiRequest } from './request';

export type Deed<Answer, Result, Balance = number> = {
  /** Names the deed, so that a further try first looks whether this one has gone through. */
  id: string;
  /** Its endpoint declares `maxRetries: 0`, unless a repeat changes nothing more. */
  request: ApiRequest;
  /** Nothing when the answer does not say that the deed was done. */
  resultOf: (answer: Answer | null) => Result | undefined;
  /** Reads the balance before the deed, where only its change can show that the deed was done. */
  readBalance?: () => Promise<Balance | undefined>;
  /** Reads balance, list or history anew, and gives the result if it can be seen there. `before` is the old balance. */
  lookUp: (before?: Balance) => Promise<Result | undefined>;
  /** The back end would do it again instead of refusing the repeat. So each further try looks first. */
  wouldHappenTwice?: boolean;
  /** What `lookUp` finds was there before, so a refusal is right. */
  wasDoneBefore?: boolean;
};

/** By customer and deed. */
const underWay = new Map<string, Promise<unknown>>();

type Doubt = {
  /** The balance before the first try: it may have grown since, by that very deed. */
  before?: unknown;
  /** It was looked for afterwards, and not found. */
  wasAbsent?: boolean;
  /** The back end has refused each try. That is believed while nobody can look. */
  wasRefused?: boolean;
};

/** By customer and deed. */
const inDoubt = new Map<string, Doubt>();

const outcomeUnknown = (message: ECustomErrorMessage) =>
  new CallFailure({
    status: 'CUSTOM_ERROR',
    error: 'The call has no answer',
    data: { message },
    isOutcomeUnknown: true,
  });

/** Whether the deed can be seen to be done. Nothing when that can't be read. */
const look = <Answer, Result, Balance>(deed: Deed<Answer, Result, Balance>, before?: Balance) =>
  deed.lookUp(before).then(
    (done) => ({ done }),
    () => undefined,
  );

/** Gives the result if an earlier try has gone through after all. Fails when a further one could be the second. */
async function settleDoubt<Answer, Result, Balance>(
  doubt: Doubt,
  deed: Deed<Answer, Result, Balance>,
): Promise<Result | undefined> {
  // By now another deed can have raised the balance. If this one came late after all, its repeat is refused.
  const mustLookFirst = deed.wouldHappenTwice || !doubt.wasAbsent || !deed.readBalance;
  if (!mustLookFirst) return undefined;
  const earlier = await look(deed, doubt.before as Balance | undefined);
  if (!earlier && !doubt.wasRefused) throw outcomeUnknown(ECustomErrorMessage.MAY_HAVE_HAPPENED);
  return earlier?.done;
}

/**
 * How an ending leaves `inDoubt`: a request that was never sent changes nothing. A result ends the doubt, and so does being
 * turned down when the deed was done before. Anything else leaves one, but for a mere refusal after which the deed is not
 * there.
 */
async function carryOut<Answer, Result, Balance>(
  id: string,
  call: Call,
  deed: Deed<Answer, Result, Balance>,
): Promise<Result> {
  const { request, resultOf, readBalance } = deed;
  const askedAt = Date.now();
  const doubt = inDoubt.get(id);
  const earlier = doubt && (await settleDoubt(doubt, deed));
  if (earlier) {
    inDoubt.delete(id);
    return earlier;
  }

  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const before = (doubt?.before as Balance | undefined) ?? (await readBalance?.());
  if (isLongAgo(askedAt)) throw new CallFailure(unsentError('The phone fell asleep before the call'));
  const { data, error } = await call.send<Answer | null>(request);
  if (error && failureKind(error) === 'unsent') throw new CallFailure(error);
  inDoubt.delete(id);
  const result = error ? undefined : resultOf(data);
  if (result) return result;

  const turnedDown = error && isTurnedDown(error) ? new CallFailure(error) : undefined;
  if (turnedDown && deed.wasDoneBefore) throw turnedDown;
  // Browsers and phones repeat a request whose connection broke, so a refusal may be about the repeat.
  const seen = await look(deed, before);
  if (seen?.done) return seen.done;
  // The back end may only be slow, so the doubt stays until the next try, unless the only answer was a refusal.
  const wasRefused = failureKind(error) === 'refused' && (!doubt || doubt.wasRefused);
  if (!seen || !wasRefused) inDoubt.set(id, { before, wasAbsent: !!seen, wasRefused });
  const { MAY_HAVE_HAPPENED, SEEMS_NOT_TO_HAVE_HAPPENED } = ECustomErrorMessage;
  throw turnedDown ?? outcomeUnknown(seen ? SEEMS_NOT_TO_HAVE_HAPPENED : MAY_HAVE_HAPPENED);
}

/**
 * Changes something that must not change twice, or whose second change would be refused. When no answer comes, or one
 * that settles nothing, it finds out what has happened. Its error then has `isOutcomeUnknown`, and words for the
 * customer. Whoever asks for the same again meanwhile gets the same outcome.
 */
export async function sendOnce<Answer, Result, Balance = number>(
  call: Call,
  deed: Deed<Answer, Result, Balance>,
): Promise<Result> {
  const id = `${selectUser.userDetails(call.state()).customerId} ${deed.id}`;
  const running = underWay.get(id) ?? carryOut(id, call, deed).finally(() => underWay.delete(id));
  underWay.set(id, running);
  return running as Promise<Result>;
}
