import { network } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { orderDeclinedStatusSet } from '../../domain/constants/orderStatusSets';
import { EOrderStatuses } from '../../domain/enums/orders';
import type {
  OrderData,
  OrderRecord,
  OrderStatusResponse,
  OrderSubmitMeta,
  OrderSubmitRequest,
} from '../../domain/records/order';
import { LogLevel } from '../../log/LogLevel';
import { logger } from '../../log/logger';
import { getFormattedUniqueDeviceId } from '../../rules/device';
import { isTimeBefore } from '../../rules/time/compareTimes';
import * as selectTally from '../../select/tally';
import * as selectUser from '../../select/user';
import {
  orderAboutToBeSent,
  orderInitialRequestError,
  orderParseError,
  orderParseSuccess,
} from '../../store/actions/order';
import { requireNextAvailableTime } from '../checkout/nextAvailableTime';
import { type Call, CallFailure, customError, exceptionAsError, unsentError } from '../client/inSteps';
import type { CallError, Outcome } from '../client/request';
import {
  completeOrder,
  knownPartOf,
  type PostOrderArgs,
  pricedPartOf,
  rebuildOrder,
  type Submission,
} from './orderRecords';
import { isDuplicateOrder, leavesOrderInDoubt, type OrderStatusArgs } from './orderStatus';

export type Ordering = {
  call: Call;
  config: CoreConfig;
  checkStatus: (args: OrderStatusArgs) => Promise<OrderStatusResponse>;
};

const SUBMIT = { url: '/order/submit', timeout: 600_000 };
const SUBMIT_V4 = { url: '/order/submit-v4', timeout: 60_000 };

async function atPossibleTime(orderData: OrderData, { call, config }: Ordering): Promise<OrderData> {
  const time = await requireNextAvailableTime(orderData, call, config);
  const requested = orderData.requestedDateTime || new Date().toISOString();
  const isTooEarly = isTimeBefore(requested, time, selectUser.storeTimezone(call.state()));
  return isTooEarly ? { ...orderData, requestedDateTime: time } : orderData;
}

async function submit(body: OrderSubmitRequest, { call, config }: Ordering): Promise<Outcome<OrderRecord>> {
  const { url, timeout } = config.orderV4 ? SUBMIT_V4 : SUBMIT;
  const { data, error } = await call.send<OrderRecord | null>({
    url,
    method: 'POST',
    params: { brandId: config.brandId },
    body,
    options: { canUseV3: config.use_V3, timeout, maxRetries: 0 },
  });
  return data?.orderId ? { data } : { error: error ?? { status: 'PARSING_ERROR', error: 'The answer names no order' } };
}

/** The order that a failed submission has placed all the same. When there is none, the call ends. */
async function findPlacedOrder(error: CallError, submission: Submission, ordering: Ordering): Promise<OrderRecord> {
  if (isDuplicateOrder(error))
    void logger({ level: LogLevel.ERROR, eventType: 'EVENT', eventName: EOrderStatuses.DUPLICATE_ORDER });
  if (!leavesOrderInDoubt(error) || ordering.call.signal.aborted) throw new CallFailure(error);

  const { lastName, phoneNumber } = submission.orderData;
  const status = await ordering.checkStatus({
    body: { lastName, phoneNumber },
    correlationId: submission.tally.idempotentId ?? '',
  });
  if (status.isOrderExists && !orderDeclinedStatusSet.has(status.orderStatus)) {
    return rebuildOrder(submission, status, ordering.config);
  }
  // "FETCH_ERROR" would tell the app that the outcome is unknown, and it is known now.
  throw new CallFailure(error.status === 'FETCH_ERROR' ? customError(error, 'The order was not placed') : error);
}

/** Submits the order exactly once. Whatever the outcome, its meta tells how far the submission came. */
export async function postOrder(args: PostOrderArgs, ordering: Ordering): Promise<Outcome<OrderRecord>> {
  const { call, config } = ordering;
  const { body, nextAvailableTimeslotEnabled } = args;
  // Read before the first wait: the pricing must be the one for which the body was built.
  const tally = selectTally.tallyOriginal(call.state());
  const customerId = selectUser.customerId(call.state());
  let meta: OrderSubmitMeta = {
    correlationId: tally.idempotentId ?? '',
    tallyOriginal: tally,
    nextAvailableTimeslotEnabled,
  };

  function complete(placed: OrderRecord, submission: Submission, known: Partial<OrderRecord>): OrderRecord {
    try {
      return { ...completeOrder(placed, known), ...(config.orderV4 && pricedPartOf(submission)) };
    } catch (err) {
      meta = { ...meta, err };
      call.dispatch(orderParseError(meta));
      throw new CallFailure({ status: 'FETCH_ERROR', data: err, error: '' });
    }
  }

  try {
    const known = knownPartOf(args, call.state());
    if (!(await network.state()).isConnected) throw new CallFailure(unsentError('The phone is offline'));
    const deviceId = getFormattedUniqueDeviceId(await config.getSessionId());
    const timed = nextAvailableTimeslotEnabled ? await atPossibleTime(body.orderData, ordering) : body.orderData;
    const orderData = config.orderV4 ? { ...timed, idempotentId: meta.correlationId } : timed;
    call.dispatch(orderAboutToBeSent({ orderData, tally, known }));
    await call.saveState();
    const { data: answer, error } = await submit({ ...body, orderData, deviceId }, ordering);
    const submission = { orderData, tally, answer };

    if (error) {
      meta = { ...meta, err: error };
      call.dispatch(orderInitialRequestError(meta));
    }
    const placed = error ? await findPlacedOrder(error, submission, ordering) : answer;
    const hasSessionEnded = !!customerId && customerId !== selectUser.customerId(call.state());
    meta = { ...meta, order: placed, ...(hasSessionEnded && { hasSessionEnded }) };

    const order = complete(placed, submission, known);
    meta = { ...meta, discounts: order.discounts };
    call.dispatch(orderParseSuccess(meta));
    return { data: order, meta };
  } catch (failure) {
    return { error: failure instanceof CallFailure ? failure.error : exceptionAsError(failure), meta };
  }
}
