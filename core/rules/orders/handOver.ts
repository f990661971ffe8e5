import type { OrderRecord } from '../../domain/records/order';

// New orders and orders from the history can have the same data in different fields, so check several fields.

type Order = Partial<OrderRecord> | undefined;

export const trackingUrlOf = (order: Order): string | undefined =>
  order?.fulfillment?.statusUrl || order?.fulfillment?.deliveryTrackingURL;

/** Only for deliveries, because pickup orders keep other texts in the same fields. */
export const dropOffInstructionsOf = (order: Order): string[] | undefined =>
  order?.instructions?.length ? order.instructions : order?.fulfillment?.instructions;

/** The pickup or delivery time. */
export const handOverTimeOf = (order: Order): string | undefined =>
  order?.fulfillment?.pickup?.pickupTime || order?.fulfillment?.pickupTime || order?.pickupTime;

export const DEFAULT_PICKUP_INSTRUCTIONS = [
  'Look for your name at the online order shelf in the lobby',
  'If you don’t see your order, ask a team member',
  'If the lobby is closed, proceed to the drive-thru',
];
