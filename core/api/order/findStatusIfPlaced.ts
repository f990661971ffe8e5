import { orderDeclinedStatusSet } from '../../domain/constants/orderStatusSets';
import type { OrderStatusResponse, PendingOrder } from '../../domain/records/order';
import type { OrderUncertainty } from '../../rules/errors/orderErrors';
import type { OrderStatusArgs } from './orderStatus';

type CheckStatus = (args: OrderStatusArgs) => Promise<OrderStatusResponse>;

/**
 * Resolves with a placed order's status, else with `undefined`. An order with a status in `orderDeclinedStatusSet`,
 * such as `CANCELLED`, counts as not placed. Throws if the outcome is unknown.
 */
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
