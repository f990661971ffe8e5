import type { CoreConfig } from '../../CoreConfig';
import { ORDER_STATUS_INTERVAL_MS } from '../../domain/constants/intervals';
import { orderErrorSetsForVerifyingExistence } from '../../domain/constants/orderStatusSets';
import { EPaymentErrorCode, PaymentErrorTypes } from '../../domain/enums/errors';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { ApiError } from '../../domain/records/apiError';
import type { OrderStatusResponse } from '../../domain/records/order';
import { fieldAt, textAt } from '../../rules/values/isRecord';
import { createFetchUntilSuccess, DEFAULT_FETCH_TIMEOUT } from '../client/fetchUntilSuccess';
import { type Call, CallFailure, customError } from '../client/inSteps';
import type { Outcome } from '../client/request';

export type OrderStatusArgs = {
  body: { lastName?: string; phoneNumber?: string };
  correlationId: string;
  /** When the order was submitted. */
  sentAt?: string;
};

/** No gateway holds a request back for so long: an order that is still unknown by then has never arrived. */
const LONGEST_WAY_MS = 120_000;

const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

export const isDuplicateOrder = ({ data }: ApiError): boolean =>
  fieldAt(data, 'data') === EOrderStatuses.DUPLICATE_ORDER;

/** Whether a submission that failed so may have placed the order all the same. */
export function leavesOrderInDoubt(error: ApiError): boolean {
  const { errorCodeSet, errorTypeSet } = orderErrorSetsForVerifyingExistence;
  const isVague =
    errorCodeSet.has(textAt(error.data, 'code') ?? EPaymentErrorCode.GENERIC) &&
    errorTypeSet.has(textAt(error.data, 'type') ?? PaymentErrorTypes.INTERNAL);
  // A gateway that gave up waiting cannot know what the back end did, whatever its body says.
  const isUnanswered =
    error.status === 'FETCH_ERROR' || error.status === BAD_GATEWAY || error.status === GATEWAY_TIMEOUT;
  return !error.isUnsent && (isDuplicateOrder(error) || isUnanswered || isVague);
}

const isSettled = ({ isOrderExists, orderStatus }: OrderStatusResponse) =>
  isOrderExists ? orderStatus !== EOrderStatuses.CREATED : orderStatus === EOrderStatuses.CANCELLED;

/** Asks until the back end knows for sure whether the order was placed. */
export async function awaitOrderStatus(
  { body, correlationId, sentAt }: OrderStatusArgs,
  call: Call,
  { brandId }: CoreConfig,
): Promise<OrderStatusResponse> {
  async function ask(): Promise<Outcome<OrderStatusResponse>> {
    const params = { brandId, idempotentId: correlationId };
    const data = await call.request<OrderStatusResponse>({ url: '/order/status', method: 'POST', params, body });
    const isOverdue = !!sentAt && Date.now() - Date.parse(sentAt) > LONGEST_WAY_MS;
    return isOverdue || isSettled(data) ? { data } : { error: customError(data) };
  }
  const { data, error } = await createFetchUntilSuccess(ask, DEFAULT_FETCH_TIMEOUT, ORDER_STATUS_INTERVAL_MS);
  if (error) throw new CallFailure({ status: 'FETCH_ERROR', data: error, error: '' });
  return data;
}
