import { orderDeclinedStatusSet } from '../../domain/constants/orderStatusSets';
import type { OrderStatusResponse, PendingOrder } from '../../domain/records/order';
import type { OrderUncertainty } from '../../rules/errors/orderErrors';
import type { OrderStatusArgs } from './orderStatus';

type CheckStatus = (args: OrderStatusArgs) => Promise<OrderStatusResponse>;

/** Nothing when it is certain that the order was not placed. The call ends when that can't be found out. */
export async function findStatusIfPlaced(
  { orderData, tally, known }: PendingOrder,
  checkStatus: CheckStatus,
  doubt?: OrderUncertainty,
): Promise<OrderStatusResponse | undefined> {
  const { lastName, phoneNumber } = orderData;
  const status = await checkStatus({
    body: { lastName, phoneNumber },
    correlationId: tally.idempotentId ?? '',
    sentAt: known.submittedAt,
    uncertainty: doubt,
  });
  return status.isOrderExists && !orderDeclinedStatusSet.has(status.orderStatus) ? status : undefined;
}
