import { orderDeclinedStatusSet } from '../../domain/constants/orderStatusSets';
import type { OrderStatusResponse, PendingOrder } from '../../domain/records/order';
import type { OrderUncertainty } from '../../rules/errors/orderErrors';
import type { OrderStatusArgs } from './orderStatus';

type CheckStatus = (args: OrderStatusArgs) => Promise<OrderStatusResponse>;

/** Resolves with `undefined` if the order wasn't placed, or was declined or cancelled. Throws if this is unknown. */
export async function findStatusIfPlaced(
  { orderData, tally, known }: PendingOrder,
  checkStatus: CheckStatus,
  uncertainty?: OrderUncertainty,
): Promise<OrderStatusResponse | undefined> {
  const { lastName, phoneNumber } = orderData;
  const status = await checkStatus({
    body: { lastName, phoneNumber },
    correlationId: tally.idempotentId ?? '',
    sentAt: known.submittedAt,
    uncertainty,
  });
  return status.isOrderExists && !orderDeclinedStatusSet.has(status.orderStatus) ? status : undefined;
}
