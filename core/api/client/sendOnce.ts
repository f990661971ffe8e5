import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { type FailureKind, failureKind, isRejectedOrBlocked } from '../../rules/errors/failureKind';
import { isLongAgo } from '../../rules/time/tooLate';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './call';
import type { ApiRequest } from './request';

export type OneTimeOperation<Answer, Result, Balance = number> = {
  /** Names the deed, so that a further try first looks whether this one has gone through. */
  id: string;
  request: ApiRequest;
  /** A repeat changes nothing more. So a failed try is repeated as that of any other call. */
  mayBeRepeated?: boolean;
  /**
   * Nothing when the answer does not say that the deed was done. Any falsy result counts as nothing, also a balance of 0:
   * no reload leaves a gift card empty.
   */
  resultOf: (answer: Answer | null) => Result | undefined;
  /** Reads the balance before the deed, where only its change can show that the deed was done. */
  readBalance?: () => Promise<Balance | undefined>;
  /**
   * Reads balance, list or history anew, and gives the result if it can be seen there. `before` is the old balance. If an
   * earlier press has read it, something else may have changed it since.
   */
  lookUp: (before?: Balance, isFromEarlierPress?: boolean) => Promise<Result | undefined>;
  /** The back end would do it again instead of refusing the repeat. So each further try looks first. */
  wouldHappenTwice?: boolean;
  /** What `lookUp` finds was there before, so a refusal is right. */
  wasDoneBefore?: boolean;
};

/** By customer and deed. */
const underWay = new Map<string, Promise<unknown>>();

/**
 * Why a deed may still turn out to be done, although no try gave its result.
 *
 * - `unseen`: Nobody could look for it.
 * - `refusedUnseen`: Nobody could look for it, but the back end has refused each try. That is believed meanwhile.
 * - `notFound`: It was looked for and not found, but the back end may only be slow.
 */
type DoubtReason = 'unseen' | 'refusedUnseen' | 'notFound';

type Doubt = {
  reason: DoubtReason;
  /**
   * The balance with which the next look compares: that before the first try, which may have gone through since. If a repeat would
   * happen twice, the balance before the latest one, since each looks for the earlier ones first.
   */
  before?: unknown;
};

/** By customer and deed. */
const inDoubt = new Map<string, Doubt>();

/** What a try without a result leaves in doubt: nothing if each try was refused and the deed is not there. */
export function uncertaintyReasonAfter(
  answer: FailureKind,
  { couldLook, earlier }: { couldLook: boolean; earlier?: DoubtReason },
): DoubtReason | undefined {
  const wasOnlyRefused = answer === 'refused' && (!earlier || earlier === 'refusedUnseen');
  if (wasOnlyRefused) return couldLook ? undefined : 'refusedUnseen';
  return couldLook ? 'notFound' : 'unseen';
}

const outcomeUnknown = (message: ECustomErrorMessage) =>
  new CallFailure({
    status: 'CUSTOM_ERROR',
    error: 'The call has no answer',
    data: { message },
    isOutcomeUnknown: true,
  });

/** Whether the deed can be seen to be done. Nothing when that can't be read. */
const look = <Answer, Result, Balance>(
  deed: OneTimeOperation<Answer, Result, Balance>,
  before?: Balance,
  isFromEarlierPress?: boolean,
) =>
  deed.lookUp(before, isFromEarlierPress).then(
    (done) => ({ done }),
    () => undefined,
  );

/** Gives the result if an earlier try has gone through after all. Fails when a further one could be the second. */
async function settleDoubt<Answer, Result, Balance>(
  doubt: Doubt,
  deed: OneTimeOperation<Answer, Result, Balance>,
): Promise<Result | undefined> {
  // By now another deed can have raised the balance. If this one came late after all, its repeat is refused.
  const mustLookFirst = deed.wouldHappenTwice || doubt.reason !== 'notFound' || !deed.readBalance;
  if (!mustLookFirst) return undefined;
  const earlier = await look(deed, doubt.before as Balance | undefined, true);
  if (!earlier && doubt.reason !== 'refusedUnseen') throw outcomeUnknown(ECustomErrorMessage.MAY_HAVE_HAPPENED);
  return earlier?.done;
}

type Ending<Result> = ({ result: Result } | { failure: CallFailure }) & { doubt?: Doubt };

/** One try. It throws only if it was not sent, and an earlier doubt then stays as it was. */
async function attempt<Answer, Result, Balance>(
  call: Call,
  deed: OneTimeOperation<Answer, Result, Balance>,
  doubt?: Doubt,
): Promise<Ending<Result>> {
  const { resultOf, readBalance, wouldHappenTwice } = deed;
  const request = { ...deed.request, mustNotRepeat: !deed.mayBeRepeated };
  const askedAt = Date.now();
  const earlier = doubt && (await settleDoubt(doubt, deed));
  if (earlier) return { result: earlier };

  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  // Whoever has just looked for the earlier try measures this one by what is there now.
  const known = wouldHappenTwice ? undefined : (doubt?.before as Balance | undefined);
  const before = known ?? (await readBalance?.());
  if (isLongAgo(askedAt)) throw new CallFailure(unsentError('The phone fell asleep before the call'));
  const { data, error } = await call.send<Answer | null>(request);
  if (error && failureKind(error) === 'unsent') throw new CallFailure(error);
  const result = error ? undefined : resultOf(data);
  if (result) return { result };

  const turnedDown = error && isRejectedOrBlocked(error) ? new CallFailure(error) : undefined;
  if (turnedDown && deed.wasDoneBefore) return { failure: turnedDown };
  // Browsers and phones repeat a request whose connection broke, so a refusal may be about the repeat.
  const seen = await look(deed, before);
  if (seen?.done) return { result: seen.done };
  const { MAY_HAVE_HAPPENED, SEEMS_NOT_TO_HAVE_HAPPENED } = ECustomErrorMessage;
  const failure = turnedDown ?? outcomeUnknown(seen ? SEEMS_NOT_TO_HAVE_HAPPENED : MAY_HAVE_HAPPENED);
  // An answer that does not say that the deed was done leaves as much open as none.
  const reason = uncertaintyReasonAfter(error ? failureKind(error) : 'unclear', {
    couldLook: !!seen,
    earlier: doubt?.reason,
  });
  return { failure, doubt: reason && { reason, before } };
}

async function carryOut<Answer, Result, Balance>(
  id: string,
  call: Call,
  deed: OneTimeOperation<Answer, Result, Balance>,
): Promise<Result> {
  const ending = await attempt(call, deed, inDoubt.get(id));
  if (ending.doubt) inDoubt.set(id, ending.doubt);
  else inDoubt.delete(id);
  if ('failure' in ending) throw ending.failure;
  return ending.result;
}

/**
 * Changes something that must not change twice, or whose second change would be refused. When no answer comes, or one
 * that settles nothing, it finds out what has happened. Its error then has `isOutcomeUnknown`, and words for the
 * customer. Whoever asks for the same again meanwhile gets the same outcome.
 */
export async function sendOnce<Answer, Result, Balance = number>(
  call: Call,
  deed: OneTimeOperation<Answer, Result, Balance>,
): Promise<Result> {
  const id = `${selectUser.userDetails(call.state()).customerId} ${deed.id}`;
  const running = underWay.get(id) ?? carryOut(id, call, deed).finally(() => underWay.delete(id));
  underWay.set(id, running);
  return running as Promise<Result>;
}
