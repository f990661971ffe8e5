import { network } from '@corvane/platform';
import { ECustomErrorMessage } from '../../domain/enums/errors';
import { type FailureKind, failureKind, isRejectedOrBlocked } from '../../rules/errors/failureKind';
import { isTooLateToSend } from '../../rules/time/tooLate';
import * as selectUser from '../../select/user';
import { type Call, CallFailure, unsentError } from './call';
import type { ApiRequest } from './request';

/** An operation that must not happen twice, such as a purchase. */
export type OneTimeOperation<ResponseBody, Result, Balance = number> = {
  /** Use the same id for all attempts, so that `sendOnce` knows whether an earlier one may have succeeded. */
  id: string;
  request: ApiRequest;
  /** True if sending the request twice has the same effect as sending it once. Then failures are retried. */
  isIdempotent?: boolean;
  /** Returns the result if the response confirms the operation, else `undefined`. */
  resultOf: (responseBody: ResponseBody | null) => Result | undefined;
  /** Reads the balance that the operation will change, such as points. `findResult` gets this balance as `before`. */
  readBalance?: () => Promise<Balance | undefined>;
  /** If `isEarlierAttempt` is true, other operations may also have changed the balance since `before`. */
  findResult: (before?: Balance, isEarlierAttempt?: boolean) => Promise<Result | undefined>;
  /** True if the back end accepts duplicates. Then a new attempt first checks whether an earlier one succeeded. */
  allowsDuplicates?: boolean;
  /** True if the result may exist before the request, like a saved card. After a rejection, a result proves nothing. */
  existedBefore?: boolean;
};

/** The key is the customer's id and `OneTimeOperation.id`. A repeated call waits for the running operation. */
const runningOperations = new Map<string, Promise<unknown>>();

/**
 * Why the operation may have succeeded:
 * - `unchecked`: `findResult` threw an error.
 * - `rejectedUnchecked`: `findResult` threw an error, but the back end has rejected each request.
 * - `notFound`: `findResult` found no result, but the back end may still be working on the request.
 */
type UncertaintyReason = 'unchecked' | 'rejectedUnchecked' | 'notFound';

type Uncertainty = {
  reason: UncertaintyReason;
  /** The balance before the request. `findResult` compares it with the current balance. */
  before?: unknown;
};

/** Operations that may have succeeded without a confirmation. The keys are those of `runningOperations`. */
const uncertainOperations = new Map<string, Uncertainty>();

/** Returns `undefined` if the operation has certainly failed. */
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

/** Resolves with `{ result: undefined }` if there is no result, and with `undefined` if the check itself fails. */
const checkForResult = <ResponseBody, Result, Balance>(
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
  before?: Balance,
  isEarlierAttempt?: boolean,
) =>
  operation.findResult(before, isEarlierAttempt).then(
    (result) => ({ result }),
    () => undefined,
  );

/** Resolves with `undefined` if a new attempt is allowed. Throws if the earlier attempt's outcome stays unclear. */
async function findEarlierResult<ResponseBody, Result, Balance>(
  { reason, before }: Uncertainty,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result | undefined> {
  const wasBalanceCompared = reason === 'notFound' && !!operation.readBalance;
  const areDuplicatesRejected = !operation.allowsDuplicates;
  // The back end rejects duplicates, and other operations may have changed the balance. So don't check the balance.
  if (wasBalanceCompared && areDuplicatesRejected) return undefined;
  const check = await checkForResult(operation, before as Balance | undefined, true);
  const mayHaveSucceeded = !check && reason !== 'rejectedUnchecked';
  if (mayHaveSucceeded) throw unknownOutcomeFailure(ECustomErrorMessage.MAY_HAVE_HAPPENED);
  return check?.result;
}

type AttemptOutcome<Result> = ({ result: Result } | { failure: CallFailure }) & { uncertainty?: Uncertainty };

/** Sends the request, unless an earlier attempt has succeeded. */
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
  // Keep the balance from before the first attempt, or `findResult` couldn't notice that attempt's late success.
  const balanceBeforeFirst = canOnlyOneAttemptSucceed ? (earlier?.before as Balance | undefined) : undefined;
  const before = balanceBeforeFirst ?? (await readBalance?.());
  if (isTooLateToSend(startedAt)) throw new CallFailure(unsentError('The phone fell asleep before the request'));
  const request = { ...operation.request, mustNotRetry: !operation.isIdempotent };
  const { data, error } = await call.send<ResponseBody | null>(request);
  if (error && failureKind(error) === 'unsent') throw new CallFailure(error);
  const result = error ? undefined : resultOf(data);
  // After a gift card's top-up, a balance of 0 must be wrong. So the code below requests the balance again.
  if (result) return { result };

  const rejection = error && isRejectedOrBlocked(error) ? new CallFailure(error) : undefined;
  // After a rejection, `findResult` could find an older result, such as a gift card that was already saved.
  if (rejection && operation.existedBefore) return { failure: rejection };
  // Phones and browsers can send a request twice. So even after a rejection, another copy may have succeeded.
  const check = await checkForResult(operation, before);
  if (check?.result) return { result: check.result };
  const { MAY_HAVE_HAPPENED, SEEMS_NOT_TO_HAVE_HAPPENED } = ECustomErrorMessage;
  const failure = rejection ?? unknownOutcomeFailure(check ? SEEMS_NOT_TO_HAVE_HAPPENED : MAY_HAVE_HAPPENED);
  const kind = error ? failureKind(error) : 'unclear';
  const reason = uncertaintyReasonAfter(kind, { isChecked: !!check, earlierReason: earlier?.reason });
  return { failure, uncertainty: reason && { reason, before } };
}

async function run<ResponseBody, Result, Balance>(
  key: string,
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  // Don't catch exceptions here, or the `delete` below could forget an attempt that may have succeeded.
  const outcome = await attempt(call, operation, uncertainOperations.get(key));
  if (outcome.uncertainty) uncertainOperations.set(key, outcome.uncertainty);
  else uncertainOperations.delete(key);
  if ('failure' in outcome) throw outcome.failure;
  return outcome.result;
}

/** Runs an operation that must not happen twice. If the outcome stays unclear, throws with `isOutcomeUnknown`. */
export async function sendOnce<ResponseBody, Result, Balance = number>(
  call: Call,
  operation: OneTimeOperation<ResponseBody, Result, Balance>,
): Promise<Result> {
  const key = `${selectUser.userDetails(call.state()).customerId} ${operation.id}`;
  const running = runningOperations.get(key) ?? run(key, call, operation).finally(() => runningOperations.delete(key));
  runningOperations.set(key, running);
  return running as Promise<Result>;
}
