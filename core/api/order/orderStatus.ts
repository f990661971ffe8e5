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

export type OrderStatusArgs = {
  body: { lastName?: string; phoneNumber?: string };
  correlationId: string;
  /** When the order was submitted. */
  sentAt?: string;
  uncertainty?: OrderUncertainty;
};

/** No gateway holds a request back for so long: an order that is still unknown by then has never arrived. */
const LONGEST_WAY_MS = 120_000;

const UNKNOWN_ORDER: OrderStatusResponse = { isOrderExists: false };

function isFinal(
  { isOrderExists, orderStatus, orderId }: OrderStatusResponse,
  { sentAt, uncertainty }: OrderStatusArgs,
): boolean {
  const isOverdue = !!sentAt && Date.now() - Date.parse(sentAt) > LONGEST_WAY_MS;
  if (isOrderExists) return isOverdue || orderStatus !== EOrderStatuses.CREATED;
  if (orderStatus === EOrderStatuses.CANCELLED) return true;
  // An answer may leave out what is false. One that tells of an order all the same settles nothing.
  const isAbsent = isOrderExists === false || !(orderStatus || orderId);
  return isAbsent && (uncertainty === 'rejected' || (isOverdue && uncertainty !== 'duplicate'));
}

async function ask(args: OrderStatusArgs, call: Call, { brandId }: CoreConfig): Promise<Outcome<OrderStatusResponse>> {
  const params = { brandId, idempotentId: args.correlationId };
  const request = { url: '/order/status', method: 'POST', params, body: args.body } as const;
  const answer = await call.send<OrderStatusResponse | null>(request);
  if (answer.error && failureKind(answer.error) !== 'rejected') return answer;
  const data = withNormalizedStatus(answer.data ?? UNKNOWN_ORDER);
  return isFinal(data, args) ? { data } : { error: customError(data) };
}

function requireAnswer({ data, error }: Outcome<OrderStatusResponse>): OrderStatusResponse {
  if (!error) return data;
  throw new CallFailure(failureKind(error) === 'unsent' ? error : { status: 'FETCH_ERROR', data: error, error: '' });
}

/** Whether the back end has answered such a question, but does not know yet what becomes of the order. */
export const isOrderStatusInconclusive = (error: unknown): boolean =>
  textAt(error, 'data', 'status') === 'CUSTOM_ERROR';

/** Asks a single time. The call fails if the back end does not know for sure whether the order was placed. */
export const requestOrderStatus = async (args: OrderStatusArgs, call: Call, config: CoreConfig) =>
  requireAnswer(await ask(args, call, config));

/** Asks for half a minute until the back end knows for sure whether the order was placed. */
export const pollOrderStatus = async (args: OrderStatusArgs, call: Call, config: CoreConfig) =>
  requireAnswer(
    await createFetchUntilSuccess(() => ask(args, call, config), DEFAULT_FETCH_TIMEOUT, ORDER_STATUS_INTERVAL_MS),
  );
