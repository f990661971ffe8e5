import type { CoreConfig } from '../../CoreConfig';
import { ORDER_STATUS_INTERVAL_MS } from '../../domain/constants/intervals';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderStatusResponse } from '../../domain/records/order';
import { isPlainRefusal, type OrderDoubt } from '../../rules/errors/orderErrors';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import { createFetchUntilSuccess, DEFAULT_FETCH_TIMEOUT } from '../client/fetchUntilSuccess';
import { type Call, CallFailure, customError } from '../client/inSteps';
import type { Outcome } from '../client/request';

export type OrderStatusArgs = OrderDoubt & {
  body: { lastName?: string; phoneNumber?: string };
  correlationId: string;
  /** When the order was submitted. */
  sentAt?: string;
};

/** No gateway holds a request back for so long: an order that is still unknown by then has never arrived. */
const LONGEST_WAY_MS = 120_000;

const UNKNOWN_ORDER: OrderStatusResponse = { isOrderExists: false };

/** Asks until the back end knows for sure whether the order was placed. */
export async function awaitOrderStatus(
  { body, correlationId, sentAt, isAbsenceFinal }: OrderStatusArgs,
  call: Call,
  { brandId }: CoreConfig,
): Promise<OrderStatusResponse> {
  function isFinal({ isOrderExists, orderStatus }: OrderStatusResponse): boolean {
    const isOverdue = !!sentAt && Date.now() - Date.parse(sentAt) > LONGEST_WAY_MS;
    if (isOrderExists) return isOverdue || orderStatus !== EOrderStatuses.CREATED;
    return (isAbsenceFinal ?? isOverdue) || orderStatus === EOrderStatuses.CANCELLED;
  }

  async function ask(): Promise<Outcome<OrderStatusResponse>> {
    const params = { brandId, idempotentId: correlationId };
    const answer = await call.send<OrderStatusResponse>({ url: '/order/status', method: 'POST', params, body });
    if (answer.error && !isPlainRefusal(answer.error)) return answer;
    const data = withNormalizedStatus(answer.data ?? UNKNOWN_ORDER);
    return isFinal(data) ? { data } : { error: customError(data) };
  }
  const { data, error } = await createFetchUntilSuccess(ask, DEFAULT_FETCH_TIMEOUT, ORDER_STATUS_INTERVAL_MS);
  if (error) throw new CallFailure({ status: 'FETCH_ERROR', data: error, error: '' });
  return data;
}
