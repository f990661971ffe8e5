import type { OrderRecord } from '../../domain/records/order';

// A fresh submission and the order history put the same facts into different fields.
type Order = Partial<OrderRecord> | undefined;

export const trackingPageOf = (order: Order): string | undefined =>
  order?.fulfillment?.statusUrl || order?.fulfillment?.deliveryTrackingURL;

export const dropOffInstructionsOf = (order: Order): string[] | undefined =>
  order?.instructions?.length ? order.instructions : order?.fulfillment?.instructions;

export const handOverTimeOf = (order: Order): string | undefined =>
  order?.fulfillment?.pickup?.pickupTime || order?.fulfillment?.pickupTime || order?.pickupTime;
