import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { type FailureKind, failureKind, isRejectedOrBlocked } from '../../rules/errors/failureKind';
import { isTooLateToSend } from '../../rules/time/tooLate';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './call';
import type { ApiRequest } from './request';

/** An operation that must not happen twice, such as a purchase. */
export type OneTimeOperation<ResponseBody, Result, Balance = number> = {
  /**
   * Use the same id for all attempts of an operation. By this id, `sendOnce` remembers that an earlier attempt may have
   * succeeded.
   */
  id: string;
  request: ApiRequest;
  /**
   * True if sending the request several times has the same effect as sending it once. Then a failed request can be
   * retried automatically.
   */
  isIdempotent?: boolean;
  /** Returns the result if the response confirms the operation, else `undefined`. */
  resultOf: (responseBody: ResponseBody | null) => Result | undefined;
  /**
   * Reads the balance that the operation will change, such as the customer's points. `findResult` gets this balance as
   * `before`.
   */
  readBalance?: () => Promise<Balance | undefined>;
  /**
   * Checks whether the operation has succeeded. Resolves with `undefined` if it seems to have failed.
   *
   * - `before`: the balance before the request.
   * - `isEarlierAttempt`: true if an earlier `sendOnce` call sent the request. Since then, other operations may
   *   also have changed the balance.
   */
  findResult: (before?: Balance, isEarlierAttempt?: boolean) => Promise<Result | undefined>;
  /**
   * True if the back end accepts the same purchase twice. If so, the next attempt after an unclear outcome first checks
   * whether the purchase has succeeded.
   */
  allowsDuplicates?: boolean;
  /**
   * True if the result may exist even before the request, such as a saved gift card. If the back end rejects the
   * request, `sendOnce` doesn't take this result for a success.
   */
  existedBefore?: boolean;
};

/**
 * The running operations, by customer id and `OneTimeOperation.id`. A repeated call waits for the running operation,
 * instead of sending a second request.
 */
const runningOperations = new Map<string, Promise<unknown>>();

/**
 * Why the app doesn't know for certain whether an operation has succeeded.
 *
 * - `unchecked`: `findResult` threw an error.
 * - `rejectedUnchecked`: `findResult` threw an error, too. But the back end has rejected each request, so the operation
 *   has probably failed.
 * - `notFound`: `findResult` found no result, but the back end may still be working on the request.
 */
type UncertaintyReason = 'unchecked' | 'rejectedUnchecked' | 'notFound';

type Uncertainty = {
  reason: UncertaintyReason;
  /**
   * The balance before the request, such as the customer's points. By comparing it with the current balance,
   * `findResult` can notice a success.
   */
  before?: unknown;
};

/**
 * Operations that may already have succeeded, although the app got no confirmation. The key is the customer's id and
 * `OneTimeOperation.id`.
 */
const uncertainOperations = new Map<string, Uncertainty>();

/**
 * After a failed attempt, returns why the operation may still have succeeded. Returns `undefined` if the operation has
 * certainly failed.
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
 * Looks for the operation's result. Resolves with `{ result: undefined }` if there is none, and with `undefined` if the
 * check itself fails.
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
 * Resolves with an earlier attempt's result, or with `undefined` if a new attempt is allowed. Throws if the earlier
 * attempt may have succeeded, but the app can't check this.
 */
async function findEarlierResult<ResponseBody, Result, Balance>(
  { reason, before }: Uncertainty,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result | undefined> {
  const wasBalanceCompared = reason === 'notFound' && !!operation.readBalance;
  const areDuplicatesRejected = !operation.allowsDuplicates;
  // Allow a new attempt, because the back end rejects duplicates. Don't check the balance first, because other
  // operations may have changed it.
  if (wasBalanceCompared && areDuplicatesRejected) return undefined;
  const check = await checkForResult(operation, before as Balance | undefined, true);
  const mayHaveSucceeded = !check && reason !== 'rejectedUnchecked';
  if (mayHaveSucceeded) throw unknownOutcomeFailure(ECustomErrorMessage.MAY_HAVE_HAPPENED);
  return check?.result;
}

type AttemptOutcome<Result> = ({ result: Result } | { failure: CallFailure }) & { uncertainty?: Uncertainty };

/** Sends the request, unless the app finds out that an earlier attempt has succeeded. */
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
  const canOnlyOneAttemptSucceed = !allowsDuplicates;
  // Keep the balance from before the first attempt. If that attempt has succeeded since, a new reading would hide this
  // from `findResult`.
  const balanceBeforeFirst = canOnlyOneAttemptSucceed ? (earlier?.before as Balance | undefined) : undefined;
  const before = balanceBeforeFirst ?? (await readBalance?.());
  if (isTooLateToSend(startedAt)) throw new CallFailure(unsentError('The phone fell asleep before the request'));
  const request = { ...operation.request, mustNotRetry: !operation.isIdempotent };
  const { data, error } = await call.send<ResponseBody | null>(request);
  if (error && failureKind(error) === 'unsent') throw new CallFailure(error);
  const result = error ? undefined : resultOf(data);
  // Don't return a balance of 0 after a gift card's top-up, because it must be wrong. The code below then requests the
  // balance again.
  if (result) return { result };

  const rejection = error && isRejectedOrBlocked(error) ? new CallFailure(error) : undefined;
  // If `existedBefore` is true, don't look for a result after a rejection. `findResult` could find an older result,
  // such as a gift card that was already saved.
  if (rejection && operation.existedBefore) return { failure: rejection };
  // Otherwise, look for a result, even after a rejection. Phones and browsers can send a request twice, so another copy
  // may have succeeded.
  const check = await checkForResult(operation, before);
  if (check?.result) return { result: check.result };
  const { MAY_HAVE_HAPPENED, SEEMS_NOT_TO_HAVE_HAPPENED } = ECustomErrorMessage;
  const failure = rejection ?? unknownOutcomeFailure(check ? SEEMS_NOT_TO_HAVE_HAPPENED : MAY_HAVE_HAPPENED);
  const kind = error ? failureKind(error) : 'unclear';
  const reason = uncertaintyReasonAfter(kind, { isChecked: !!check, earlierReason: earlier?.reason });
  return { failure, uncertainty: reason && { reason, before } };
}

/**
 * Attempts the operation once. Remembers an uncertain outcome, so that the next attempt can check whether this attempt
 * has succeeded.
 */
async function run<ResponseBody, Result, Balance>(
  key: string,
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  // Don't catch exceptions of `attempt`. Otherwise, the `delete` below could forget an earlier attempt that may have
  // succeeded.
  const outcome = await attempt(call, operation, uncertainOperations.get(key));
  if (outcome.uncertainty) uncertainOperations.set(key, outcome.uncertainty);
  else uncertainOperations.delete(key);
  if ('failure' in outcome) throw outcome.failure;
  return outcome.result;
}

/**
 * Runs an operation that must not happen twice, such as a purchase. If the request's outcome stays unclear, throws a
 * `CallFailure` with `isOutcomeUnknown`.
 */
export async function sendOnce<ResponseBody, Result, Balance = number>(
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  const key = `${selectUser.userDetails(call.state()).customerId} ${operation.id}`;
  // If the same operation is already running, share its result instead of sending the request again.
  const running = runningOperations.get(key) ?? run(key, call, operation).finally(() => runningOperations.delete(key));
  runningOperations.set(key, running);
  return running as Promise<Result>;
}
