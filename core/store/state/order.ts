import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';

export type OrderState = {
  orders: OrderRecord[];
  /** The parking space, by order id. `null` after an offline check-in, which the back end doesn't get. */
  checkedInOffline: Record<string, number | null>;
  totalElements: number;
  totalPages: number;
  /** The most recently loaded page of the order history. The first page is 0. */
  page: number;
  /** The order that was sent last, if the app doesn't know yet whether it was placed. */
  pending?: PendingOrder;
  /** Lets a restarted app tell the customer about an interrupted payment. `reload` means a gift card's top-up. */
  paymentUnderWay?: 'order' | 'reload';
};

export const isStillPending = ({ pending }: OrderState, { tally }: PendingOrder) =>
  !!pending && pending.tally.idempotentId === tally.idempotentId;

export const orderInitialState: OrderState = {
  orders: [],
  checkedInOffline: {},
  totalElements: 0,
  totalPages: 0,
  page: 0,
};

export const orderFulfilledToClearStatusSet: ReadonlySet<string | undefined> = new Set([EOrderStatuses.FULFILLED]);
