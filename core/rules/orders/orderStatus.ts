import { EOrderStatuses } from '../../domain/enums/orders';

type StatusFields = { orderStatus?: string; displayStatus?: string };

/**
 * Returns the order's status as one of `EOrderStatuses`, or `undefined` if it is unknown. The back end sends the same
 * status in two forms, such as "Ready for pickup" and "READY_FOR_PICKUP". Some orders only have a `displayStatus`.
 */
export function getNormalizedOrderStatus({ orderStatus, displayStatus }: StatusFields): EOrderStatuses | undefined {
  const normalized = (orderStatus || displayStatus || '').toUpperCase().replaceAll(' ', '_');
  return Object.values(EOrderStatuses).find((status) => status === normalized);
}

/** Returns a response of the back end with its status as one of `EOrderStatuses`. */
export const withNormalizedStatus = <Order extends StatusFields>(response: Order) => ({
  ...response,
  orderStatus: getNormalizedOrderStatus(response),
});
