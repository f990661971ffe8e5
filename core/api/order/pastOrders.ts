import type { CoreConfig } from '../../CoreConfig';
import type { OrderRecord } from '../../domain/records/order';
import type { StoreInfo } from '../../domain/records/store';
import { isSameOrder } from '../../rules/orders/isSameOrder';
import { withNormalizedStatus } from '../../rules/orders/orderStatus';
import * as selectOrder from '../../select/order/orders';
import type { Call } from '../client/inSteps';
import { storesByIdRequest } from '../stores/storeRequests';

/** The history can wait so long for the restaurants, and shows its orders without them after that. */
const STORES_TIMEOUT_MS = 5000;

/** What the phone has noted when the order was placed. The history need not repeat it. */
function withNotedPart(order: OrderRecord, noted: Partial<OrderRecord> = {}): OrderRecord {
  const { idempotentId, created, email, storeData, discounts, multiplePayments } = noted;
  const fulfillmentSubType = noted.fulfillment?.fulfillmentSubType;
  return {
    idempotentId,
    created,
    email,
    storeData,
    discounts,
    multiplePayments,
    ...order,
    // Who drives through must not be told to park in a stall. The times may have changed since, and are the history's.
    ...(fulfillmentSubType && { fulfillment: { fulfillmentSubType, ...order.fulfillment } }),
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
