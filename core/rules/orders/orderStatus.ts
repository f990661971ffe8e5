import { EOrderStatuses } from '../../domain/enums/orders';

type StatusFields = { orderStatus?: string; displayStatus?: string };

/**
 * Reads "Ready for pickup" and "READY_FOR_PICKUP", because the back end sends both forms. Some orders only have a
 * `displayStatus`. Returns `undefined` for an unknown status.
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
