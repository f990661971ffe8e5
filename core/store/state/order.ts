import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';

export type OrderState = {
  orders: OrderRecord[];
  /**
   * The stall (parking space) of each order with a check-in, by confirmation number. `null` if the customer has given
   * none.
   */
  checkedInOffline: Record<string, number | null>;
  totalElements: number;
  totalPages: number;
  /** The last page of the order history that was loaded, counted from 0. */
  page: number;
  /** The order that was sent last, if the app doesn't know yet whether it was placed. */
  pending?: PendingOrder;
  /**
   * Set while an order is being paid and hasn't been sent yet. If the app is killed in this time, its next start tells
   * the customer that nothing was ordered. "reload" means that a gift card may have been topped up for the order.
   */
  paymentUnderWay?: 'order' | 'reload';
};

/** True if this is still the pending order. False if its outcome has become known, or if a sign-out has deleted it. */
export const isStillPending = ({ pending }: OrderState, { tally }: PendingOrder) =>
  !!pending && pending.tally.idempotentId === tally.idempotentId;

export const orderInitialState: OrderState = {
  orders: [],
  checkedInOffline: {},
  totalElements: 0,
  totalPages: 0,
  page: 0,
};

/** The statuses of the orders that `clearFulfilledOrders` deletes. */
export const orderFulfilledToClearStatusSet: ReadonlySet<string | undefined> = new Set([EOrderStatuses.FULFILLED]);
