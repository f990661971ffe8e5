import { EOrderOption, EOrderStatuses, type OrderRecord } from '@corvane/core/domain';
import type { Catalog } from '../catalog/catalog';
import type { Clock } from '../clock';
import { perAccount } from '../customers/perAccount';
import { MINUTE } from '../durations';
import { Refusal } from '../http/Refusal';
import type { Account } from '../identity/accounts';
import { sampleOrders } from './sampleOrders';
import { drivingTimeOf, prepTimeOf } from './storeTimes';

const TIME_TO_CANCEL = 2 * MINUTE;
const TIME_ON_SHELF = 15 * MINUTE;

export type Order = {
  record: OrderRecord;
  contact?: { lastName?: string; phoneNumber?: string };
  /** Gives back what the order has taken: gift card balances, offers, points. */
  refund?: () => void;
  /** Once set, the order no longer moves with time. */
  finalStatus?: EOrderStatuses;
  placedAt?: number;
};

function statusAfter(elapsed: number, { created = '', pickupTime = '', fulfillment, storeData }: OrderRecord) {
  const option = fulfillment?.fulfillmentType ?? EOrderOption.PICKUP;
  const handOver = Date.parse(pickupTime) - Date.parse(created);
  const ready = handOver - drivingTimeOf(option);
  if (elapsed < Math.max(TIME_TO_CANCEL, ready - prepTimeOf(storeData))) return EOrderStatuses.POS_SUBMITTED;
  if (elapsed < ready) return EOrderStatuses.PREPARING_FOOD;
  if (option === EOrderOption.DELIVERY)
    return elapsed < handOver ? EOrderStatuses.READY_FOR_PICKUP : EOrderStatuses.DELIVERED;
  return elapsed < handOver + TIME_ON_SHELF ? EOrderStatuses.READY_FOR_PICKUP : EOrderStatuses.FULFILLED;
}

export function createOrders(clock: Clock, catalog: Catalog) {
  const placed: Order[] = [];
  const pastOrdersOf = perAccount((account, isSample): Order[] =>
    (isSample ? sampleOrders(account, catalog, clock.now()) : []).map((record) => ({
      record,
      finalStatus: record.orderStatus,
    })),
  );

  // The kitchens' own time, which can run faster than the clock.
  let pace = { speed: 1, since: 0, kitchenTime: 0 };
  const kitchenTime = () => pace.kitchenTime + (clock.now() - pace.since) * pace.speed;

  const statusOf = ({ record, finalStatus, placedAt = 0 }: Order): EOrderStatuses =>
    finalStatus ?? statusAfter(kitchenTime() - placedAt, record);

  /** Latest first. Without an account, the orders of all guests. */
  const ordersOf = (account: Account | undefined): Order[] => [
    ...placed.filter(({ record }) => record.customerId === account?.id).reverse(),
    ...(account ? pastOrdersOf(account) : []),
  ];

  const shown = (order: Order): OrderRecord => ({
    ...order.record,
    orderStatus: statusOf(order),
    displayStatus: statusOf(order),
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

    /** The orders placed in this run, oldest first. */
    placed: () => placed.map(shown),
    /** At 60, a minute in the kitchen passes in a second; at 0, orders stand still. */
    setSpeed(speed: number): void {
      pace = { speed, since: clock.now(), kitchenTime: kitchenTime() };
    },
    setStatus(orderId: string, status: EOrderStatuses): void {
      const order = placed.find(({ record }) => record.orderId === orderId);
      if (!order) throw new Refusal(404, 'NOT_FOUND', `No order ${orderId}`);
      order.finalStatus = status;
    },
  };
}
