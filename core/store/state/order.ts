import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';

export type OrderState = {
  orders: OrderRecord[];
  /**
   * The parking space of each checked-in order, by order id. `null` after an offline check-in, which the app doesn't
   * send to the back end.
   */
  checkedInOffline: Record<string, number | null>;
  totalElements: number;
  totalPages: number;
  /** The number of the most recently loaded page of the order history. The first page is 0. */
  page: number;
  /** The order that was sent last, if the app doesn't know yet whether it was placed. */
  pending?: PendingOrder;
  /**
   * Set while a payment is running, until the order is sent. If the app restarts meanwhile, it tells the customer about
   * the interruption. `reload` stands for the top-up of a gift card.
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
