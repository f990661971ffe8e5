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
  addKnownDetails,
  knownDetailsOf,
  type PostOrderArgs,
  rebuildOrder,
  type Submission,
  sentOrderDetailsOf,
  withSentLineDetails,
} from './orderRecords';
import type { OrderStatusArgs } from './orderStatus';

export type PostOrderContext = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
  /** If the pending order was placed, also removes the ordered dishes from the bag. */
  checkPendingOrder: (pending: PendingOrder) => Promise<OrderRecord | null>;
};

const SUBMIT = { url: '/order/submit', timeout: 600_000 };
const SUBMIT_V4 = { url: '/order/submit-v4', timeout: 60_000 };

const timeUnavailableFailure = (reason: string) =>
  new CallFailure(customError({ code: TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE }, reason));

/** Throws if the order can't be sent, for example because the restaurant takes no orders. */
async function moveToAvailableTime(orderData: OrderData, { call, config }: PostOrderContext): Promise<OrderData> {
  // Also for a scheduled order, because this call throws if the restaurant takes no orders.
  const time = await requireNextAvailableTime(orderData, call, config);
  // The customer has chosen a scheduled order's time. If it is no longer available, the back end rejects the order.
  if (!orderData.isAsap) return orderData;
  const requested = orderData.requestedDateTime || new Date().toISOString();
  // The customer must first agree to a much later time.
  if (isMuchLaterThanPromised(requested, time)) throw timeUnavailableFailure('The next available time is hours later');
  const isTooEarly = isTimeBefore(requested, time, selectUser.storeTimezone(call.state()));
  return isTooEarly ? { ...orderData, requestedDateTime: time } : orderData;
}

async function submit(
  body: OrderSubmitRequest,
  requiresSignIn: boolean,
  { call, config }: PostOrderContext,
): Promise<Outcome<OrderRecord>> {
  const { url, timeout } = config.orderV4 ? SUBMIT_V4 : SUBMIT;
  const { data, error } = await call.send<OrderRecord | null>({
    url,
    method: 'POST',
    params: { brandId: config.brandId },
    body,
    mustNotRetry: true,
    requiresSignIn,
    options: { canUseV3: config.use_V3, timeout },
  });
  return data?.orderId
    ? { data: withNormalizedStatus(data) }
    : { error: error ?? { status: 'PARSING_ERROR', error: 'The response has no order id' } };
}

/** Resolves with `undefined` if this attempt has placed no order. Throws if the outcome stays unknown. */
async function findPlacedOrder(
  error: CallError,
  submission: PendingOrder,
  { call, config, checkStatus }: PostOrderContext,
): Promise<OrderRecord | undefined> {
  if (isDuplicateOrder(error))
    void logger({ level: LogLevel.ERROR, eventType: 'EVENT', eventName: EOrderStatuses.DUPLICATE_ORDER });
  const uncertainty = orderUncertaintyOf(error);
  if (!uncertainty) return undefined;
  if (call.signal.aborted) throw new CallFailure(error);
  const status = await findStatusIfPlaced(submission, checkStatus, uncertainty);
  return status && rebuildOrder(submission, status, config);
}

async function requirePendingNotPlaced(pending: PendingOrder, { checkPendingOrder }: PostOrderContext): Promise<void> {
  const order = await checkPendingOrder(pending);
  if (order) throw new CallFailure(customError({ earlierOrderId: order.orderId }, 'An earlier order was placed'));
}

/** Compares the fields by which the back end finds an order. */
const isSameOrderAgain = (pending: PendingOrder, { body: { orderData }, basis: { tally } }: PostOrderArgs) =>
  pending.tally.idempotentId === tally.idempotentId &&
  pending.orderData.lastName === orderData.lastName &&
  pending.orderData.phoneNumber === orderData.phoneNumber;

/** If the outcome is unclear, asks the back end whether the order was placed. */
export async function postOrder(args: PostOrderArgs, context: PostOrderContext): Promise<Outcome<OrderRecord>> {
  const { call, config } = context;
  const { body, basis, nextAvailableTimeslotEnabled, approvedAt = Date.now() } = args;
  const { tally, customerId } = basis;
  // An earlier order, if the app doesn't know yet whether that order was placed.
  const { pending } = call.state().order;
  const earlierAttempt = pending && isSameOrderAgain(pending, args) ? pending : undefined;
  // Redux listeners read these details from `meta.baseQueryMeta` of the action that reports a success or failure.
  let meta: OrderSubmitMeta = {
    correlationId: tally.idempotentId ?? '',
    tallyOriginal: tally,
    nextAvailableTimeslotEnabled,
  };

  async function requirePlacedOrder(error: CallError, submission: PendingOrder): Promise<OrderRecord> {
    const placed = await findPlacedOrder(error, submission, context);
    if (placed) return placed;
    const uncertainty = orderUncertaintyOf(error);
    // In these two cases, `findPlacedOrder` has waited for the final status: the order wasn't placed.
    const isStatusFinal = uncertainty === 'unclear' || uncertainty === 'duplicate';
    // Without a final status, an earlier attempt could still place the order.
    const isNotPlaced = !earlierAttempt || isStatusFinal;
    throw new CallFailure({ ...error, ...(isNotPlaced ? { isNotPlaced } : { isOutcomeUnknown: true }) });
  }

  function complete(placed: OrderRecord, submission: Submission, known: Partial<OrderRecord>): OrderRecord {
    try {
      const order = { ...addKnownDetails(placed, known), ...(config.orderV4 && sentOrderDetailsOf(submission)) };
      return withSentLineDetails(order, submission.orderData);
    } catch (err) {
      meta = { ...meta, err };
      call.dispatch(orderParseError(meta));
      throw new CallFailure({ status: 'FETCH_ERROR', data: err, error: '' });
    }
  }

  let isSent = false;
  try {
    // Even a free order has a payment, of the type `NO_PAYMENT`.
    if (body.payments.length === 0) throw new CallFailure(customError(undefined, 'No payment is ready'));
    if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
    const isDifferentOrderPending = !!pending && !earlierAttempt;
    // Throws if the pending order was placed. Otherwise, customers could pay for both orders without noticing.
    if (isDifferentOrderPending) await requirePendingNotPlaced(pending, context);
    const deviceId = getFormattedUniqueDeviceId(await config.getSessionId());
    const movedOrder = nextAvailableTimeslotEnabled
      ? await moveToAvailableTime(body.orderData, context)
      : body.orderData;
    if (movedOrder.isAsap && isTooLateToSend(approvedAt))
      throw timeUnavailableFailure('The press on pay is too long ago');
    const orderData = config.orderV4 ? { ...movedOrder, idempotentId: meta.correlationId } : movedOrder;
    const thisAttempt: PendingOrder = { orderData, tally, known: knownDetailsOf(args) };
    call.dispatch(orderAboutToBeSent(thisAttempt));
    await call.saveState();
    isSent = true;
    const { data: response, error } = await submit({ ...body, orderData, deviceId }, !!customerId, context);

    if (error) {
      meta = { ...meta, err: error };
      call.dispatch(orderInitialRequestError({ ...meta, err: error }));
    }
    // If the back end reports a duplicate, the earlier attempt has placed the order, perhaps with another tip or card.
    const submission = error && earlierAttempt && isDuplicateOrder(error) ? earlierAttempt : thisAttempt;
    const placed = error ? await requirePlacedOrder(error, submission) : response;
    const hasSessionEnded = !!customerId && customerId !== selectUser.customerId(call.state());
    meta = { ...meta, order: placed, ...(hasSessionEnded && { hasSessionEnded }) };

    const order = complete(placed, { ...submission, response }, submission.known);
    return { data: order, meta: { ...meta, discounts: order.discounts } };
  } catch (failure) {
    if (failure instanceof CallFailure) return { error: failure.error, meta };
    const exception = exceptionAsError(failure);
    // A sent order may have been placed despite the exception. To callers, `FETCH_ERROR` means an unknown outcome.
    return { error: isSent ? { status: 'FETCH_ERROR', data: exception, error: '' } : exception, meta };
  }
}
