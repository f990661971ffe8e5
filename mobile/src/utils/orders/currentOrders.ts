import { EOrderStatuses, type OrderRecord } from '@corvane/core/domain';

export type OrderWithStatus = Pick<OrderRecord, 'orderStatus'>;

export const currentOrderStatusesSet: ReadonlySet<string | undefined> = new Set([
  EOrderStatuses.CREATED,
  EOrderStatuses.RELEASED,
  EOrderStatuses.PAID,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PREPARING_FOOD,
  EOrderStatuses.READY_FOR_PICKUP,
  EOrderStatuses.ORDER_RECEIVED,
  EOrderStatuses.PENDING_POS_SUBMIT,
]);

/** Only for the order of lists. `stageOf` also counts `VOID`, `HOLD_FOR_EOD` and unknown statuses as in progress. */
export const isCurrentOrder = (order?: OrderWithStatus) => currentOrderStatusesSet.has(order?.orderStatus);
