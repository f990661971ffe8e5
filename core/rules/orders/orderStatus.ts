import { EOrderStatuses } from '../../domain/enums/orders';

type Answer = { orderStatus?: string; displayStatus?: string };

/** The back end writes a status as "Ready for pickup" or as "READY_FOR_PICKUP", and some orders have only the one shown. */
export function getNormalizedOrderStatus({ orderStatus, displayStatus }: Answer): EOrderStatuses | undefined {
  const written = (orderStatus || displayStatus || '').toUpperCase().replaceAll(' ', '_');
  return Object.values(EOrderStatuses).find((status) => status === written);
}

/** An answer of the back end, with the status as the rest of the app reads it. */
export const withNormalizedStatus = <Order extends Answer>(answer: Order) => ({
  ...answer,
  orderStatus: getNormalizedOrderStatus(answer),
});
