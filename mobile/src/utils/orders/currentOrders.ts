import { EOrderStatuses } from '@corvane/core/domain';

export type OrderWithStatus = { orderStatus?: string; displayStatus?: string };

export const currentOrderStatusesSet: ReadonlySet<string> = new Set([
  EOrderStatuses.CREATED,
  EOrderStatuses.RELEASED,
  EOrderStatuses.PAID,
  EOrderStatuses.POS_SUBMITTED,
  EOrderStatuses.PREPARING_FOOD,
  EOrderStatuses.READY_FOR_PICKUP,
  EOrderStatuses.ORDER_RECEIVED,
  EOrderStatuses.PENDING_POS_SUBMIT,
]);

/** The back end writes a status as "Ready for pickup" or as "READY_FOR_PICKUP". */
export const getNormalizedOrderStatus = (order?: OrderWithStatus) =>
  (order?.orderStatus || order?.displayStatus || '').toUpperCase().replaceAll(' ', '_');

/** Whether the order is still in progress. */
export const isCurrentOrder = (order?: OrderWithStatus) => currentOrderStatusesSet.has(getNormalizedOrderStatus(order));
