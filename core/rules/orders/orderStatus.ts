import { EOrderStatuses } from '../../domain/enums/orders';

type StatusFields = { orderStatus?: string; displayStatus?: string };

/** Returns `undefined` for an unknown status. */
export function getNormalizedOrderStatus({ orderStatus, displayStatus }: StatusFields): EOrderStatuses | undefined {
  // The back end sends the same status in two forms, such as "Ready for pickup" and "READY_FOR_PICKUP".
  const normalized = (orderStatus || displayStatus || '').toUpperCase().replaceAll(' ', '_');
  return Object.values(EOrderStatuses).find((status) => status === normalized);
}

/** For an unknown status, `orderStatus` becomes `undefined`. */
export const withNormalizedStatus = <Order extends StatusFields>(response: Order) => ({
  ...response,
  orderStatus: getNormalizedOrderStatus(response),
});
