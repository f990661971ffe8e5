import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';

export type OrderState = {
  orders: OrderRecord[];
  /**
   * The parking space number of each checked-in order, by confirmation number. `null` if the space is unknown. Includes
   * online check-ins, despite the name.
   */
  checkedInOffline: Record<string, number | null>;
  totalElements: number;
  totalPages: number;
  /** The last page of the order history that was loaded, counted from 0. */
  page: number;
  /** The order that was sent last, if the app doesn't know yet whether it was placed. */
  pending?: PendingOrder;
  /**
   * Set during a payment, until the order is sent. "reload" means that a gift card was possibly reloaded (topped up),
   * too.
   */
  paymentUnderWay?: 'order' | 'reload';
};

/** True if the given order is still the pending order in the state. */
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
