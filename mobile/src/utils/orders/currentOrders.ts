import { EOrderStatuses, type OrderRecord } from '@corvane/core/domain';

/** An object that has at least an order's status, such as a complete `OrderRecord`. */
export type OrderWithStatus = Pick<OrderRecord, 'orderStatus'>;

/** The statuses of orders in progress ("current" orders), such as `PREPARING_FOOD`. */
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

/**
 * True for orders in progress, which some lists show first. For other checks, use `stageOf`, because this function
 * returns false for unknown statuses.
 */
export const isCurrentOrder = (order?: OrderWithStatus) => currentOrderStatusesSet.has(order?.orderStatus);
