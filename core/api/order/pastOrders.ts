import { roundToCents } from '@corvane/format';
import type { CoreConfig } from '../../CoreConfig';
import type { OrderRecord } from '../../domain/records/order';
import type { StoreInfo } from '../../domain/records/store';
import { completeOrderLines } from '../../rules/orders/completeOrderLines';
import { handOverTimeOf } from '../../rules/orders/handOver';
import { isSameOrder } from '../../rules/orders/isSameOrder';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import * as selectOrder from '../../select/order/orders';
import type { Call } from '../client/call';
import { storesByIdRequest } from '../stores/storeRequests';

/** The history can wait so long for the restaurants, and shows its orders without them after that. */
const STORES_TIMEOUT_MS = 5000;

/** No food is free before its discounts. A history that says so writes 0 for what it doesn't have, but the whole may be free. */
const withoutEmptyAmounts = (order: OrderRecord, noted?: OrderRecord): OrderRecord =>
  order.subTotal
    ? order
    : {
        ...order,
        subTotal: undefined,
        tax: order.tax || undefined,
        total: order.total || (noted?.total ?? order.total),
      };

const isTold = (value: unknown) => !(value === undefined || (Array.isArray(value) && value.length === 0));

/** The record, with what it leaves out from an earlier one. */
const completed = <Fields extends object>(record: Fields, earlier: Fields): Fields => ({
  ...earlier,
  ...Object.fromEntries(Object.entries(record).filter(([, value]) => isTold(value))),
});

/** What an earlier record says of these may have changed, or holds only while the history lacks the order. */
const OUTDATED = {
  orderStatus: undefined,
  displayStatus: undefined,
  timestamp: undefined,
  submittedAt: undefined,
  guest: undefined,
};
const OUTDATED_TIMES = { pickupTime: undefined, pickup: undefined, timeRange: undefined };

const isRepriced = ({ total }: OrderRecord, { total: before = total }: OrderRecord) =>
  total !== undefined && before !== undefined && roundToCents(total) !== roundToCents(before);

/** What the history leaves out stays as the phone knows it, from the order's own answer or an earlier history. */
function withNotedPart(sent: OrderRecord, held?: OrderRecord): OrderRecord {
  // The order's own answer can have such zeros, too. Only in an order that was free they are right.
  const noted = held?.total ? withoutEmptyAmounts(held) : held;
  const order = withoutEmptyAmounts(sent, noted);
  const items = completeOrderLines(order.items, noted?.items);
  if (!noted) return { ...order, items };
  const { fulfillment = noted.fulfillment && {}, discounts, fees } = order;
  return {
    ...completed(order, { ...noted, ...OUTDATED }),
    // With another total, what used to be charged or taken off may have been removed.
    ...(isRepriced(order, noted) && { discounts, fees }),
    items,
    fulfillment: fulfillment && completed(fulfillment, { ...noted.fulfillment, ...OUTDATED_TIMES }),
    pickupTime: handOverTimeOf(order) ? order.pickupTime : handOverTimeOf(noted),
  };
}

const storeIdOf = ({ fulfillment }: OrderRecord) => fulfillment?.storeLocation?.locationId;

/** The orders of the history with what it leaves out: from the list that the phone holds, and from the restaurants. */
export async function completeHistory(
  history: OrderRecord[],
  call: Call,
  { brandId, use_V3: canUseV3 }: CoreConfig,
): Promise<OrderRecord[]> {
  const held = selectOrder.list(call.state());
  const orders = history.map(withNormalizedStatus).map((order) =>
    withNotedPart(
      order,
      held.find((other) => isSameOrder(order, other)),
    ),
  );

  const missing = orders.flatMap((order) => (order.storeData ? [] : (storeIdOf(order) ?? [])));
  if (missing.length === 0) return orders;
  const locationId = [...new Set(missing)];
  const request = storesByIdRequest({ query: { locationId }, page: 0, size: locationId.length }, brandId);
  const options = { canUseV3, timeout: STORES_TIMEOUT_MS };
  const { data: stores } = await call.send<StoreInfo[] | null>({ ...request, options });
  return orders.map((order) =>
    order.storeData ? order : { ...order, storeData: stores?.find(({ storeId }) => storeId === storeIdOf(order)) },
  );
}
