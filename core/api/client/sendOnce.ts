import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { type FailureKind, failureKind, isRejectedOrBlocked } from '../../rules/errors/failureKind';
import { isTooLateToSend } from '../../rules/time/tooLate';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './call';
import type { ApiRequest } from './request';

/**
 * A change for `sendOnce`, such as a purchase. It describes the request, and how to find out whether the change has
 * happened if the response is lost.
 */
export type OneTimeOperation<ResponseBody, Result, Balance = number> = {
  /** Calls with the same id are attempts at the same operation. */
  id: string;
  request: ApiRequest;
  /** True if repeating the request changes nothing more. Then a failed request is retried like any other. */
  isIdempotent?: boolean;
  /**
   * Returns the result if the response confirms the operation, else `undefined`. A balance of 0 also counts as
   * unconfirmed, because a gift card can't be empty after a top-up.
   */
  resultOf: (responseBody: ResponseBody | null) => Result | undefined;
  /** Reads the balance before the request. Needed if only a changed balance shows that the operation has succeeded. */
  readBalance?: () => Promise<Balance | undefined>;
  /**
   * Checks whether the operation has succeeded, by loading the changed data again, such as the balance. Resolves with
   * the result, or with `undefined` if there is none. `before` is the balance before the request. `isEarlierAttempt` is
   * true if the request was sent by an earlier call of `sendOnce`. Then something else may have changed the balance
   * since.
   */
  findResult: (before?: Balance, isEarlierAttempt?: boolean) => Promise<Result | undefined>;
  /** True if the back end carries out a request again when it is sent twice, instead of rejecting the second one. */
  allowsDuplicates?: boolean;
  /**
   * True if the result may have existed before the request, such as a gift card that was already saved. Then a
   * rejection is final: `findResult` isn't called after it, because it could find the old card.
   */
  existedBefore?: boolean;
};

/** The running operations. The key is the customer's id and `OneTimeOperation.id`. */
const runningOperations = new Map<string, Promise<unknown>>();

/**
 * Why an operation may have succeeded, although no response has confirmed it.
 *
 * - `unchecked`: `findResult` has failed, so the app couldn't check it.
 * - `rejectedUnchecked`: `findResult` has failed, but the back end has rejected each attempt. So the operation has
 *   probably failed, and the next attempt is allowed even if `findResult` fails again.
 * - `notFound`: `findResult` has found no result, but the back end may still be working on the request.
 */
type UncertaintyReason = 'unchecked' | 'rejectedUnchecked' | 'notFound';

type Uncertainty = {
  reason: UncertaintyReason;
  /**
   * The old balance, with which `findResult` compares the new one. It is from before the first attempt, because any
   * attempt may have succeeded. With `allowsDuplicates`, it is from before the latest attempt, because the earlier ones
   * were checked before that.
   */
  before?: unknown;
};

/** Operations whose outcome is unknown, with the same keys as `runningOperations`. */
const uncertainOperations = new Map<string, Uncertainty>();

/**
 * Returns why an operation may still have succeeded, although the last attempt brought no result. Returns `undefined`
 * if it has certainly failed: the back end has rejected each attempt, and `findResult` has found no result.
 */
export function uncertaintyReasonAfter(
  failure: FailureKind,
  { isChecked, earlierReason }: { isChecked: boolean; earlierReason?: UncertaintyReason },
): UncertaintyReason | undefined {
  const isAlwaysRejected = failure === 'rejected' && (!earlierReason || earlierReason === 'rejectedUnchecked');
  if (isAlwaysRejected) return isChecked ? undefined : 'rejectedUnchecked';
  return isChecked ? 'notFound' : 'unchecked';
}

const unknownOutcomeFailure = (message: ECustomErrorMessage) =>
  new CallFailure({
    status: 'CUSTOM_ERROR',
    error: 'No response confirms the operation',
    data: { message },
    isOutcomeUnknown: true,
  });

/**
 * Checks with `findResult` whether the operation has succeeded. If it finds no result, resolves with `{ result:
 * undefined }`. If the check itself fails, resolves with `undefined`.
 */
const checkForResult = <ResponseBody, Result, Balance>(
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
  before?: Balance,
  isEarlierAttempt?: boolean,
) =>
  operation.findResult(before, isEarlierAttempt).then(
    (result) => ({ result }),
    () => undefined,
  );

/**
 * Resolves with the result if an earlier attempt has succeeded after all, and with `undefined` if a new attempt may be
 * made. Throws if the check fails, unless the back end has rejected each attempt.
 */
async function findEarlierResult<ResponseBody, Result, Balance>(
  { reason, before }: Uncertainty,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result | undefined> {
  // After `notFound`, don't compare the balance again. Another operation may have changed it since, and would be
  // mistaken for this one. Sending the request again is safe, because the back end rejects duplicates.
  const wouldCheckMislead = reason === 'notFound' && !!operation.readBalance && !operation.allowsDuplicates;
  if (wouldCheckMislead) return undefined;
  const check = await checkForResult(operation, before as Balance | undefined, true);
  if (!check && reason !== 'rejectedUnchecked') throw unknownOutcomeFailure(ECustomErrorMessage.MAY_HAVE_HAPPENED);
  return check?.result;
}

type AttemptOutcome<Result> = ({ result: Result } | { failure: CallFailure }) & { uncertainty?: Uncertainty };

/**
 * Makes one attempt. Throws only if the request wasn't sent. Such an attempt has changed nothing, so the caller must
 * leave `uncertainOperations` as it is.
 */
async function attempt<ResponseBody, Result, Balance>(
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
  earlier?: Uncertainty,
): Promise<AttemptOutcome<Result>> {
  const { resultOf, readBalance, allowsDuplicates } = operation;
  const startedAt = Date.now();
  const earlierResult = earlier && (await findEarlierResult(earlier, operation));
  if (earlierResult) return { result: earlierResult };

  if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
  const balanceBeforeFirst = allowsDuplicates ? undefined : (earlier?.before as Balance | undefined);
  const before = balanceBeforeFirst ?? (await readBalance?.());
  if (isTooLateToSend(startedAt)) throw new CallFailure(unsentError('The phone fell asleep before the request'));
  const request = { ...operation.request, mustNotRetry: !operation.isIdempotent };
  const { data, error } = await call.send<ResponseBody | null>(request);
  if (error && failureKind(error) === 'unsent') throw new CallFailure(error);
  const result = error ? undefined : resultOf(data);
  if (result) return { result };

  const rejection = error && isRejectedOrBlocked(error) ? new CallFailure(error) : undefined;
  if (rejection && operation.existedBefore) return { failure: rejection };
  // Check even after a rejection. If a connection breaks, browsers and phones repeat the request by themselves, and the
  // back end may have accepted the first copy and rejected the second.
  const check = await checkForResult(operation, before);
  if (check?.result) return { result: check.result };
  const { MAY_HAVE_HAPPENED, SEEMS_NOT_TO_HAVE_HAPPENED } = ECustomErrorMessage;
  const failure = rejection ?? unknownOutcomeFailure(check ? SEEMS_NOT_TO_HAVE_HAPPENED : MAY_HAVE_HAPPENED);
  // Without an `error`, a response came, but it didn't confirm the operation. So the outcome is unclear.
  const kind = error ? failureKind(error) : 'unclear';
  const reason = uncertaintyReasonAfter(kind, { isChecked: !!check, earlierReason: earlier?.reason });
  return { failure, uncertainty: reason && { reason, before } };
}

async function run<ResponseBody, Result, Balance>(
  key: string,
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  const outcome = await attempt(call, operation, uncertainOperations.get(key));
  if (outcome.uncertainty) uncertainOperations.set(key, outcome.uncertainty);
  else uncertainOperations.delete(key);
  if ('failure' in outcome) throw outcome.failure;
  return outcome.result;
}

/**
 * Carries out a change that must not happen twice, such as a purchase. If the response doesn't confirm it, the app
 * checks whether it has happened. If this stays unclear, throws a `CallFailure` with `isOutcomeUnknown` and a message
 * for the customer. If the same operation is already running, sends nothing, and resolves or throws as the running one
 * does.
 */
export async function sendOnce<ResponseBody, Result, Balance = number>(
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  const key = `${selectUser.userDetails(call.state()).customerId} ${operation.id}`;
  const running = runningOperations.get(key) ?? run(key, call, operation).finally(() => runningOperations.delete(key));
  runningOperations.set(key, running);
  return running as Promise<Result>;
}
