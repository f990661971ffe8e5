/*
 * Registers the endpoints for submitting, finding, canceling and checking in to orders. Submitting
 * is left to `placeOrder`; the other handlers look an order up in `world.orders` and ask
 * `statusOf` for its present status before they decide anything. Requests that can't be met end in
 * a `Refusal`, whose code tells the client why. Status lookups go by the id from pricing plus
 * contact details, whereas canceling, checking in and order info use `orderOf`, which looks at the
 * shopper's own and guests' orders.
 */
import {
  cancellableOrderStatusSet,
  checkInOrderStatusSet,
  ECancelOrderDSResponseErrorCode,
  EOrderOption,
  EOrderStatuses,
  type OrderHistoryResponse,
  type OrderInfo,
  type OrderRecord,
  type OrderStatusResponse,
} from '@corvane/core/domain';
import { z } from 'zod';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import type { Shopper } from '../offers/promoCodes';
import type { World } from '../world';
import { orderBody, placeOrder } from './placeOrder';

const STALL_COUNT = 24;
/**
 * Lies within the range of existing stalls, so that a client can meet the "out of order" answer as
 * well as the "no such stall" one.
 */
const BROKEN_STALL = 13;

const text = z.string().optional();

/**
 * The same body as the older route, except that the id from pricing is required and can't be
 * empty.
 */
const versionFourBody = orderBody.extend({
  orderData: orderBody.shape.orderData.extend({ idempotentId: z.string().min(1) }),
});

/**
 * Unknown keys are rejected. The handler reads only the stall number and the order's
 * `idempotentId`; the remaining fields are just checked for their form.
 */
const checkInBody = z.strictObject({
  fulfillment: z.strictObject({
    visit: z.strictObject({
      locationType: z.literal('STALL'),
      /** The number of the customer's parking space. */
      locationIdentifier: z.int().nonnegative(),
      time: z.iso.datetime({ offset: true }),
    }),
  }),
  order: z.strictObject({ idempotentId: z.string(), posOrderId: z.string(), id: z.string() }),
  customer: z.strictObject({
    id: text,
    firstName: text,
    lastName: text,
    phoneNumber: z.strictObject({ number: z.string() }),
    profileAvatarUrl: text,
  }),
});

export function addOrderRoutes(endpoint: AddEndpoint, world: World): void {
  const { orders, quotes } = world;

  /** Also searches the guests' orders, because customers can sign in after ordering. */
  function orderOf({ brand, account }: Shopper, matches: (record: OrderRecord) => boolean) {
    const order = [...orders.ordersOf(account), ...orders.ordersOf(undefined)].find(
      ({ record }) => record.brandId === brand && matches(record),
    );
    if (order) return order;
    // Also the answer for an order of another brand or another signed-in customer, so the client
    // can't tell these from an order that doesn't exist.
    throw new Refusal(404, 'NOT_FOUND', 'No such order', { data: { code: ECancelOrderDSResponseErrorCode.OMS0019 } });
  }

  for (const [route, body] of [
    ['POST /order/submit', orderBody],
    ['POST /order/submit-v4', versionFourBody],
  ] as const) {
    endpoint(route, { body }, (call) => placeOrder(world, call, call.body, String(call.request.headers['channel-id'])));
  }

  endpoint(
    'POST /order/status',
    { query: { idempotentId: z.string() }, body: z.strictObject({ lastName: z.string(), phoneNumber: z.string() }) },
    ({ query: { idempotentId }, body }): OrderStatusResponse => {
      const order = orders.byIdempotentId(idempotentId);
      // Both details must equal the order's contact exactly. With a wrong name the answer is the
      // same as for an order that doesn't exist.
      if (order?.contact?.lastName === body.lastName && order.contact.phoneNumber === body.phoneNumber) {
        return {
          isOrderExists: true,
          orderStatus: orders.statusOf(order),
          orderId: order.record.orderId,
          idempotentId,
        };
      }
      // If the order wasn't rejected, its request may still be in flight, so send no status.
      const orderStatus = quotes.byId(idempotentId)?.wasRefused ? EOrderStatuses.CANCELLED : undefined;
      return { isOrderExists: false, orderStatus, idempotentId };
    },
  );

  endpoint(
    'GET /order/history',
    { query: { size: z.coerce.number().int().positive(), page: z.coerce.number().int().nonnegative().default(0) } },
    ({ brand, account, query: { size, page } }): OrderHistoryResponse => {
      const all = account ? orders.ordersOf(account) : [];
      // Pages count from 0: with a size of 2, page 1 holds the third and fourth orders. A page
      // past the end is empty.
      const listed = all.slice(page * size, (page + 1) * size).map(orders.shown);
      // Only this brand's clients get the page wrapped with its totals; the others get a bare
      // list. Eight orders at a size of 2 make 4 pages.
      if (brand !== 'NOBIX') return listed;
      return { orders: listed, page, totalElements: all.length, totalPages: Math.ceil(all.length / size) };
    },
  );

  endpoint('GET /orderinfo', { query: { orderId: z.string() } }, (call): OrderInfo => {
    const order = orderOf(call, ({ orderId }) => orderId === call.query.orderId);
    return { id: order.record.orderId, items: order.record.items, orderStatus: orders.statusOf(order) };
  });

  endpoint('POST /order/cancel', { body: z.strictObject({ idempotentId: z.string() }) }, (call) => {
    const order = orderOf(call, ({ idempotentId }) => idempotentId === call.body.idempotentId);
    const orderStatus = orders.statusOf(order);
    // A repeated request finds the order already canceled, skips both branches and gets the same
    // answer, so the refund runs once. An order that the kitchen has gone too far with is refused,
    // along with its present status.
    if (cancellableOrderStatusSet.has(orderStatus)) {
      order.finalStatus = EOrderStatuses.CANCELLED;
      order.refund?.();
    } else if (orderStatus !== EOrderStatuses.CANCELLED) {
      const code = ECancelOrderDSResponseErrorCode.OMS0051;
      throw new Refusal(400, code, 'This order can no longer be canceled.', { data: { code, orderStatus } });
    }
    return { order: { id: order.record.orderId, status: EOrderStatuses.CANCELLED } };
  });

  endpoint('POST /visit/checkin', { query: { locationId: z.string() }, body: checkInBody }, (call) => {
    const order = orderOf(call, ({ idempotentId }) => idempotentId === call.body.order.idempotentId);
    const { fulfillment } = order.record;
    // Checking in needs a pickup order, at the restaurant named in the query, with a status that
    // allows it. This is tested before the stall, so a finished order is refused whatever the
    // stall number.
    const isWaiting =
      fulfillment?.fulfillmentType === EOrderOption.PICKUP &&
      fulfillment.storeLocation?.locationId === call.query.locationId &&
      checkInOrderStatusSet.has(orders.statusOf(order));
    if (!isWaiting) throw new Refusal(400, 'ORDER_NOT_WAITING', 'This order is not waiting at this restaurant.');

    const stall = call.body.fulfillment.visit.locationIdentifier;
    if (stall > STALL_COUNT) throw new Refusal(400, 'SPOT_IS_INVALID', 'There is no such stall.');
    if (stall === BROKEN_STALL) throw new Refusal(400, 'SPOT_CURRENTLY_UNAVAILABLE', 'This stall is out of order.');
    // The check-in isn't stored, so a customer can repeat it with another stall.
    return { success: true };
  });
}
