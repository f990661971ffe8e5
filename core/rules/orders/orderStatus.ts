import { EOrderStatuses } from '../../domain/enums/orders';

type Answer = { orderStatus?: string; displayStatus?: string };

/**
 * Reads "Ready for pickup" and "READY_FOR_PICKUP", because the back end sends both forms. Some orders only have a
 * `displayStatus`. Returns `undefined` for an unknown status.
 */
export function getNormalizedOrderStatus({ orderStatus, displayStatus }: Answer): EOrderStatuses | undefined {
  const written = (orderStatus || displayStatus || '').toUpperCase().replaceAll(' ', '_');
  return Object.values(EOrderStatuses).find((status) => status === written);
}

/** Returns a response of the back end with its status as one of `EOrderStatuses`. */
export const withNormalizedStatus = <Order extends Answer>(answer: Order) => ({
  ...answer,
  orderStatus: getNormalizedOrderStatus(answer),
});
