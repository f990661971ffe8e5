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

/** In milliseconds. If the request takes longer, the history is shown without the restaurants' data. */
const STORES_TIMEOUT_MS = 5000;

/** Some servers send 0 for missing amounts. */
const withoutMissingAmounts = (order: OrderRecord, stored?: OrderRecord): OrderRecord =>
  // The subtotal is the amount before discounts. It is rarely 0, so the amounts are probably missing.
  order.subTotal
    ? order
    : {
        ...order,
        subTotal: undefined,
        tax: order.tax || undefined,
        // A total of 0 can mean a free order or a missing amount. If the phone has stored a total, use it instead.
        total: order.total || (stored?.total ?? order.total),
      };

const hasContent = (value: unknown) => !(value === undefined || (Array.isArray(value) && value.length === 0));

/** Missing fields get the values of the earlier record. */
const fillGaps = <Fields extends object>(record: Fields, earlier: Fields): Fields => ({
  ...earlier,
  ...Object.fromEntries(Object.entries(record).filter(([, value]) => hasContent(value))),
});

const WITHOUT_STALE_FIELDS = {
  orderStatus: undefined,
  displayStatus: undefined,
  timestamp: undefined,
  submittedAt: undefined,
  guest: undefined,
};
const WITHOUT_STALE_TIMES = { pickupTime: undefined, pickup: undefined, timeRange: undefined };

const isRepriced = ({ total }: OrderRecord, { total: before = total }: OrderRecord) =>
  total !== undefined && before !== undefined && roundToCents(total) !== roundToCents(before);

function completeFromStored(sent: OrderRecord, storedOrder?: OrderRecord): OrderRecord {
  // Keep the zeros of a free order, whose total is 0. In other orders, a zero can mean a missing amount.
  const stored = storedOrder?.total ? withoutMissingAmounts(storedOrder) : storedOrder;
  const order = withoutMissingAmounts(sent, stored);
  const items = completeOrderLines(order.items, stored?.items);
  if (!stored) return { ...order, items };
  const { fulfillment = stored.fulfillment && {}, discounts, fees } = order;
  const [time, storedTime] = [order, stored].map(handOverTimeOf);
  const firstPickupTime = stored.firstPickupTime ?? storedTime;
  return {
    ...fillGaps(order, { ...stored, ...WITHOUT_STALE_FIELDS }),
    // If the total has changed, the stored discounts and fees may belong to the old price.
    ...(isRepriced(order, stored) && { discounts, fees }),
    items,
    fulfillment: fulfillment && fillGaps(fulfillment, { ...stored.fulfillment, ...WITHOUT_STALE_TIMES }),
    pickupTime: time ? order.pickupTime : storedTime,
    ...(time && firstPickupTime !== time && { firstPickupTime }),
  };
}

const storeIdOf = ({ fulfillment }: OrderRecord) => fulfillment?.storeLocation?.locationId;

/** Adds the details that the phone has stored, and the restaurants' data. */
export async function completeHistory(
  history: OrderRecord[],
  call: Call,
  { brandId, use_V3: canUseV3 }: CoreConfig,
): Promise<OrderRecord[]> {
  const storedOrders = selectOrder.list(call.state());
  const orders = history.map(withNormalizedStatus).map((order) =>
    completeFromStored(
      order,
      storedOrders.find((stored) => isSameOrder(order, stored)),
    ),
  );

  const missingStoreIds = orders.flatMap((order) => (order.storeData ? [] : (storeIdOf(order) ?? [])));
  if (missingStoreIds.length === 0) return orders;
  const locationId = [...new Set(missingStoreIds)];
  const request = storesByIdRequest({ query: { locationId }, page: 0, size: locationId.length }, brandId);
  const options = { canUseV3, timeout: STORES_TIMEOUT_MS };
  const { data: stores } = await call.send<StoreInfo[] | null>({ ...request, options });
  return orders.map((order) =>
    order.storeData ? order : { ...order, storeData: stores?.find(({ storeId }) => storeId === storeIdOf(order)) },
  );
}
