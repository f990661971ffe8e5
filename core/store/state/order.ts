import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord, PendingOrder } from '../../domain/records/order';

export type OrderState = {
  orders: OrderRecord[];
  /** The stall by confirmation number; null when the customer checked in without one. */
  checkedInOffline: Record<string, number | null>;
  totalElements: number;
  totalPages: number;
  /** The last history page loaded, counted from 0. */
  page: number;
  pending?: PendingOrder;
  /** The customer has pressed pay, and the order has not been sent yet. A gift card may have been reloaded for it. */
  paymentUnderWay?: 'order' | 'reload';
};

/** Whether this order's outcome is still open. It may have been settled meanwhile, and a sign-out drops it. */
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
