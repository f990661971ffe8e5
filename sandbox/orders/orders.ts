import { EOrderOption, EOrderStatuses, EPickupTimeType, type OrderRecord } from '@corvane/core/domain';
import { BRANDS, type Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import type { Clock } from '../clock';
import { perAccount, SAMPLE_CUSTOMER_EMAIL } from '../customers/perAccount';
import { MINUTE } from '../durations';
import { Refusal } from '../http/Refusal';
import type { Account, Accounts } from '../identity/accounts';
import { orderFromRow } from './orderFromRow';
import { PAST_ORDERS } from './sampleOrders';
import { drivingTimeOf, prepTimeOf } from './storeTimes';

const TIME_TO_CANCEL = 2 * MINUTE;
const TIME_ON_SHELF = 15 * MINUTE;

/** The app receives only `record`, with the order's current status. */
export type Order = {
  record: OrderRecord;
  contact?: { lastName?: string; phoneNumber?: string };
  /** Undoes the order's changes to gift card balances, offers and points. */
  refund?: () => void;
  /** If this is missing, the order's status changes over time. */
  finalStatus?: EOrderStatuses;
  placedAt?: number;
  /** The order history returns this status instead of the real one. Set by `give` with a `displayStatus`. */
  sentStatus?: Pick<OrderRecord, 'orderStatus' | 'displayStatus'>;
};

function statusAfter(
  elapsed: number,
  acceptedAfter: number,
  { created = '', pickupTime = '', fulfillment, storeData }: OrderRecord,
) {
  const option = fulfillment?.fulfillmentType ?? EOrderOption.PICKUP;
  const handOver = Date.parse(pickupTime) - Date.parse(created);
  const ready = handOver - drivingTimeOf(option);
  if (elapsed < acceptedAfter) return EOrderStatuses.PAID;
  if (elapsed < Math.max(TIME_TO_CANCEL, ready - prepTimeOf(storeData))) return EOrderStatuses.POS_SUBMITTED;
  if (elapsed < ready) return EOrderStatuses.PREPARING_FOOD;
  if (option === EOrderOption.DELIVERY)
    return elapsed < handOver ? EOrderStatuses.READY_FOR_PICKUP : EOrderStatuses.DELIVERED;
  return elapsed < handOver + TIME_ON_SHELF ? EOrderStatuses.READY_FOR_PICKUP : EOrderStatuses.FULFILLED;
}

/** Stores the app's orders, those that tests add, and the sample customer's past orders. */
export function createOrders(clock: Clock, catalog: Catalog, accounts: Accounts) {
  const placed: Order[] = [];
  const given: Order[] = [];
  const pastOrdersOf = perAccount((account, isSample): Order[] =>
    (isSample ? PAST_ORDERS[account.brand] : []).map((row, index) => ({
      record: orderFromRow(row, String(400_100 - index), account, catalog, clock.now()),
      finalStatus: row.status,
    })),
  );

  // Orders progress by the kitchens' own clock, which `setSpeed` can make faster or slower than `clock`.
  let lastChange = { speed: 1, clockTime: 0, kitchenTime: 0 };
  const kitchenTime = () => lastChange.kitchenTime + (clock.now() - lastChange.clockTime) * lastChange.speed;

  let acceptedAfter = 0;

  const statusOf = ({ record, finalStatus, placedAt = 0 }: Order): EOrderStatuses =>
    finalStatus ?? statusAfter(kitchenTime() - placedAt, acceptedAfter, record);

  /** Without an account, returns the orders of all guests. */
  const ordersOf = (account: Account | undefined): Order[] => [
    ...[...given, ...placed].filter(({ record }) => record.customerId === account?.id).reverse(),
    ...(account ? pastOrdersOf(account) : []),
  ];

  const shown = (order: Order): OrderRecord => ({
    ...order.record,
    orderStatus: statusOf(order),
    displayStatus: statusOf(order),
    ...order.sentStatus,
  });

  return {
    ordersOf,
    statusOf,
    shown,
    nextId: () => String(500_001 + placed.length),
    byIdempotentId: (id: string | undefined) => placed.find(({ record }) => record.idempotentId === id),
    add(order: Order): OrderRecord {
      const added = { ...order, placedAt: kitchenTime() };
      placed.push(added);
      return shown(added);
    },

    /** The orders that were placed since the sandbox started, the oldest first. */
    placed: () => placed.map(shown),
    /** At 60, a minute passes in a second. At 0, orders don't progress. */
    setSpeed(speed: number): void {
      lastChange = { speed, clockTime: clock.now(), kitchenTime: kitchenTime() };
    },
    /** During these minutes, an order's status is `PAID`, and the customer can't check in. */
    acceptAfter(minutes: number): void {
      acceptedAfter = minutes * MINUTE;
    },
    /** Returns the orders' ids. `changes` overrides default fields. Without a status, the orders progress over time. */
    give(brand: Brand, email: string, changes: Partial<OrderRecord> = {}, count = 1): string[] {
      const account = accounts.named(brand, email);
      const { orderStatus, displayStatus, fulfillment, pickupTimeType } = changes;
      const row = {
        daysAgo: 0,
        food: PAST_ORDERS[brand][0]?.food ?? {},
        isDelivery: fulfillment?.fulfillmentType === EOrderOption.DELIVERY,
        isScheduled: pickupTimeType === EPickupTimeType.FUTURE,
      };
      const standard = orderFromRow(row, '', account, catalog, clock.now());
      return Array.from({ length: count }, () => {
        const orderId = String(450_001 + given.length);
        const ids = { orderId, confirmationNumber: orderId, idempotentId: `${account.id}-${orderId}` };
        const record = { ...standard, ...ids, ...changes, fulfillment: { ...standard.fulfillment, ...fulfillment } };
        // Also set `orderStatus` if it is `undefined`, to hide the status that the sandbox calculates.
        const sentStatus = displayStatus ? { orderStatus, displayStatus } : undefined;
        given.push({ record, finalStatus: orderStatus, sentStatus, placedAt: kitchenTime() });
        return record.orderId;
      });
    },
    /** Past sample orders have the same ids at all brands, so their status changes at all brands. */
    setStatus(orderId: string, status: EOrderStatuses): void {
      const past = BRANDS.flatMap((brand) => pastOrdersOf(accounts.named(brand, SAMPLE_CUSTOMER_EMAIL)));
      const meant = [...placed, ...given, ...past].filter(({ record }) => record.orderId === orderId);
      if (meant.length === 0) throw new Refusal(404, 'NOT_FOUND', `No order ${orderId}`);
      for (const order of meant) Object.assign(order, { finalStatus: status, sentStatus: undefined });
    },
  };
}
