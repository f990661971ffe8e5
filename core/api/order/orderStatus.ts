import type { CoreConfig } from '../../CoreConfig';
import { ORDER_STATUS_INTERVAL_MS } from '../../domain/constants/intervals';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderStatusResponse } from '../../domain/records/order';
import { failureKind } from '../../rules/errors/failureKind';
import type { OrderUncertainty } from '../../rules/errors/orderErrors';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import { textAt } from '../../rules/values/isRecord';
import { type Call, CallFailure, customError } from '../client/call';
import { createFetchUntilSuccess, DEFAULT_FETCH_TIMEOUT } from '../client/fetchUntilSuccess';
import type { Outcome } from '../client/request';

/** The contact details in `body` must be the ones with which the order was sent. */
export type OrderStatusArgs = {
  body: { lastName?: string; phoneNumber?: string };
  correlationId: string;
  /** An ISO string. */
  sentAt?: string;
  /** After a failed submission: why the order may still have been placed. */
  uncertainty?: OrderUncertainty;
};

/** The assumed maximum time between sending an order and its arrival at the back end. */
const LONGEST_TRANSIT_MS = 120_000;

const UNKNOWN_ORDER: OrderStatusResponse = { isOrderExists: false };

/** True if the status proves whether the order was placed. A recent `CREATED` order can still be declined. */
function isFinal(
  { isOrderExists, orderStatus, orderId }: OrderStatusResponse,
  { sentAt, uncertainty }: OrderStatusArgs,
): boolean {
  const isOverdue = !!sentAt && Date.now() - Date.parse(sentAt) > LONGEST_TRANSIT_MS;
  if (isOrderExists) return isOverdue || orderStatus !== EOrderStatuses.CREATED;
  if (orderStatus === EOrderStatuses.CANCELLED) return true;
  // Some responses lack `isOrderExists`. If they also lack a status and an id, the back end doesn't know the order.
  const isAbsent = isOrderExists === false || !(orderStatus || orderId);
  return isAbsent && (uncertainty === 'rejected' || (isOverdue && uncertainty !== 'duplicate'));
}

async function requestStatus(
  args: OrderStatusArgs,
  call: Call,
  { brandId }: CoreConfig,
): Promise<Outcome<OrderStatusResponse>> {
  const params = { brandId, idempotentId: args.correlationId };
  const request = { url: '/order/status', method: 'POST', params, body: args.body } as const;
  const outcome = await call.send<OrderStatusResponse | null>(request);
  if (outcome.error && failureKind(outcome.error) !== 'rejected') return outcome;
  // After a rejection, such as a 404, there is no `data`.
  const data = withNormalizedStatus(outcome.data ?? UNKNOWN_ORDER);
  return isFinal(data, args) ? { data } : { error: customError(data) };
}

function requireFinalStatus({ data, error }: Outcome<OrderStatusResponse>): OrderStatusResponse {
  if (!error) return data;
  throw new CallFailure(failureKind(error) === 'unsent' ? error : { status: 'FETCH_ERROR', data: error, error: '' });
}

/** True if a response came, but doesn't show whether the order was placed. */
export const isOrderStatusInconclusive = (error: unknown): boolean =>
  textAt(error, 'data', 'status') === 'CUSTOM_ERROR';

/** Requests the status once. Throws if the status doesn't show for certain whether the order was placed. */
export const requestOrderStatus = async (args: OrderStatusArgs, call: Call, config: CoreConfig) =>
  requireFinalStatus(await requestStatus(args, call, config));

/** Requests the status until it shows for certain whether the order was placed. Throws if this takes too long. */
export const pollOrderStatus = async (args: OrderStatusArgs, call: Call, config: CoreConfig) =>
  requireFinalStatus(
    await createFetchUntilSuccess(
      () => requestStatus(args, call, config),
      DEFAULT_FETCH_TIMEOUT,
      ORDER_STATUS_INTERVAL_MS,
    ),
  );
