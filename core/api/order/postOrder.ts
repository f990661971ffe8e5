import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { TALLY_EXCEPTION_CODE } from '../../domain/enums/errors';
import { EOrderStatuses } from '../../domain/enums/orders';
import type {
  OrderData,
  OrderRecord,
  OrderStatusResponse,
  OrderSubmitMeta,
  OrderSubmitRequest,
  PendingOrder,
} from '../../domain/records/order';
import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { getFormattedUniqueDeviceId } from '../../rules/device';
import { isDuplicateOrder, orderUncertaintyOf } from '../../rules/errors/orderErrors';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import { isTimeBefore } from '../../rules/time/compareTimes';
import { isMuchLaterThanPromised, isTooLateToSend } from '../../rules/time/tooLate';
import * as selectUser from '../../select/user';
import { orderAboutToBeSent, orderInitialRequestError, orderParseError } from '../../store/actions/order';
import { requireNextAvailableTime } from '../checkout/nextAvailableTime';
import { type Call, CallFailure, customError, exceptionAsError, unsentError } from '../client/call';
import type { CallError, Outcome } from '../client/request';
import { findStatusIfPlaced } from './findStatusIfPlaced';
import {
  completeOrder,
  knownDetailsOf,
  type PostOrderArgs,
  rebuildOrder,
  type Submission,
  tallyDetailsOf,
  withSentLineDetails,
} from './orderRecords';
import type { OrderStatusArgs } from './orderStatus';

export type PostOrderContext = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
  /** Takes an order that is found into the list, and out of the bag. */
  checkPendingOrder: (pending: PendingOrder) => Promise<OrderRecord | null>;
};

const SUBMIT = { url: '/order/submit', timeout: 600_000 };
const SUBMIT_V4 = { url: '/order/submit-v4', timeout: 60_000 };

const timeIsGone = (reason: string) =>
  new CallFailure(customError({ code: TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE }, reason));

/**
 * A time that the customer has scheduled is never moved: the back end refuses it, and they choose another. Nor is "as soon
 * as possible" moved by hours.
 */
async function atPossibleTime(orderData: OrderData, { call, config }: PostOrderContext): Promise<OrderData> {
  const time = await requireNextAvailableTime(orderData, call, config);
  if (!orderData.isAsap) return orderData;
  const requested = orderData.requestedDateTime || new Date().toISOString();
  if (isMuchLaterThanPromised(requested, time)) throw timeIsGone('The order can no longer be had soon');
  const isTooEarly = isTimeBefore(requested, time, selectUser.storeTimezone(call.state()));
  return isTooEarly ? { ...orderData, requestedDateTime: time } : orderData;
}

async function submit(
  body: OrderSubmitRequest,
  isOfMember: boolean,
  { call, config }: PostOrderContext,
): Promise<Outcome<OrderRecord>> {
  const { url, timeout } = config.orderV4 ? SUBMIT_V4 : SUBMIT;
  const { data, error } = await call.send<OrderRecord | null>({
    url,
    method: 'POST',
    params: { brandId: config.brandId },
    body,
    mustNotRetry: true,
    requiresSignIn: isOfMember,
    options: { canUseV3: config.use_V3, timeout },
  });
  return data?.orderId
    ? { data: withNormalizedStatus(data) }
    : { error: error ?? { status: 'PARSING_ERROR', error: 'The answer names no order' } };
}

/** The order that a failed submission has placed all the same, if there is one. */
async function findPlacedOrder(
  error: CallError,
  submission: PendingOrder,
  { call, config, checkStatus }: PostOrderContext,
): Promise<OrderRecord | undefined> {
  if (isDuplicateOrder(error))
    void logger({ level: LogLevel.ERROR, eventType: 'EVENT', eventName: EOrderStatuses.DUPLICATE_ORDER });
  const doubt = orderUncertaintyOf(error);
  if (!doubt) return undefined;
  if (call.signal.aborted) throw new CallFailure(error);
  const status = await findStatusIfPlaced(submission, checkStatus, doubt);
  return status && rebuildOrder(submission, status, config);
}

/** Another order may only follow once it is known that this one was not placed. */
async function requireNoOrderBehind(pending: PendingOrder, { checkPendingOrder }: PostOrderContext): Promise<void> {
  const order = await checkPendingOrder(pending);
  if (order) throw new CallFailure(customError({ earlierOrderId: order.orderId }, 'An earlier order was placed'));
}

/** The back end finds an order only under the contact details that it was sent with. */
const isRepeated = (pending: PendingOrder, { body: { orderData }, basis: { tally } }: PostOrderArgs) =>
  pending.tally.idempotentId === tally.idempotentId &&
  pending.orderData.lastName === orderData.lastName &&
  pending.orderData.phoneNumber === orderData.phoneNumber;

/** Submits the order exactly once. Whatever the outcome, its meta tells how far the submission came. */
export async function postOrder(args: PostOrderArgs, ordering: PostOrderContext): Promise<Outcome<OrderRecord>> {
  const { call, config } = ordering;
  const { body, basis, nextAvailableTimeslotEnabled, approvedAt = Date.now() } = args;
  const { tally, customerId } = basis;
  // Not as the customer pressed pay: a gift card's reload has asked for the earlier order since, and settled it.
  const { pending } = call.state().order;
  // The back end places only one of all submissions under one pricing.
  const earlierTry = pending && isRepeated(pending, args) ? pending : undefined;
  let meta: OrderSubmitMeta = {
    correlationId: tally.idempotentId ?? '',
    tallyOriginal: tally,
    nextAvailableTimeslotEnabled,
  };

  async function requirePlacedOrder(error: CallError, submission: PendingOrder): Promise<OrderRecord> {
    const placed = await findPlacedOrder(error, submission, ordering);
    if (placed) return placed;
    // A refusal, such as of a card, says nothing about the earlier try. But where only time could tell that this one was not
    // placed, it has told that of both.
    const doubt = orderUncertaintyOf(error);
    const hasTimeTold = !!doubt && doubt !== 'rejected';
    const isNotPlaced = !earlierTry || hasTimeTold;
    throw new CallFailure({ ...error, ...(isNotPlaced ? { isNotPlaced } : { isOutcomeUnknown: true }) });
  }

  function complete(placed: OrderRecord, submission: Submission, known: Partial<OrderRecord>): OrderRecord {
    try {
      const order = { ...completeOrder(placed, known), ...(config.orderV4 && tallyDetailsOf(submission)) };
      return withSentLineDetails(order, submission.orderData);
    } catch (err) {
      meta = { ...meta, err };
      call.dispatch(orderParseError(meta));
      throw new CallFailure({ status: 'FETCH_ERROR', data: err, error: '' });
    }
  }

  let isSent = false;
  try {
    // Even a free order has one, which says so.
    if (body.payments.length === 0) throw new CallFailure(customError(undefined, 'No payment is ready'));
    if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
    if (pending && !earlierTry) await requireNoOrderBehind(pending, ordering);
    const deviceId = getFormattedUniqueDeviceId(await config.getSessionId());
    const timed = nextAvailableTimeslotEnabled ? await atPossibleTime(body.orderData, ordering) : body.orderData;
    if (timed.isAsap && isTooLateToSend(approvedAt)) throw timeIsGone('The press on pay is too long ago');
    const orderData = config.orderV4 ? { ...timed, idempotentId: meta.correlationId } : timed;
    const thisTry: PendingOrder = { orderData, tally, known: knownDetailsOf(args) };
    call.dispatch(orderAboutToBeSent(thisTry));
    await call.saveState();
    isSent = true;
    const { data: answer, error } = await submit({ ...body, orderData, deviceId }, !!customerId, ordering);

    if (error) {
      meta = { ...meta, err: error };
      call.dispatch(orderInitialRequestError({ ...meta, err: error }));
    }
    // The duplicate was placed with the tip and the card of the earlier try.
    const submission = error && earlierTry && isDuplicateOrder(error) ? earlierTry : thisTry;
    const placed = error ? await requirePlacedOrder(error, submission) : answer;
    const hasSessionEnded = !!customerId && customerId !== selectUser.customerId(call.state());
    meta = { ...meta, order: placed, ...(hasSessionEnded && { hasSessionEnded }) };

    const order = complete(placed, { ...submission, response: answer }, submission.known);
    return { data: order, meta: { ...meta, discounts: order.discounts } };
  } catch (failure) {
    if (failure instanceof CallFailure) return { error: failure.error, meta };
    const exception = exceptionAsError(failure);
    // Whatever went wrong on the phone, the back end may have placed an order that was sent.
    return { error: isSent ? { status: 'FETCH_ERROR', data: exception, error: '' } : exception, meta };
  }
}
