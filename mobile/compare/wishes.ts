import { type BagLine, EOrderOption, EProductKind } from '@corvane/core';
import { type CustomerApp, resetWishes } from './customerApp';
import { addMissingChoices, type Food, withoutSoldOut } from './planDish';
import { readTexts } from './readScreen';
import type { VisitLog } from './visitLog';

/** A dish that the customer wants to order, with its name on the menu. */
export type Wish = Food & { name: string };

const MINUTE = 60_000;
const SLOT = 15 * MINUTE;

/**
 * The session id of the requests that `isOrderable` sends. The log leaves out requests with this id, because the app
 * hasn't sent them.
 */
export const PROBE_SESSION = 'somebody else';

/** The sandbox's ids of the brands. */
export const BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** Returns the dishes in the bag, with the sandbox's ids. Leaves out those that the customer has removed. */
export function wishesInBag({ read, sandbox, select }: CustomerApp): Wish[] {
  const nameOf = ({ productId }: BagLine) => read(select.product.byId(productId)).displayName ?? productId;
  const removed = read(select.bag.itemIdsToRemove);
  const lines = read(select.bag.items).filter(({ lineItemId }) => !removed.includes(lineItemId));
  return sandbox.answers.idInSandbox(lines.map((line) => ({ ...line, name: nameOf(line) })));
}

/**
 * Resolves with true if the restaurant would accept an order for these dishes, at the time and the address that the
 * customer wants. Unless `asWished` is true, sold-out choices are first removed, and replaced if the dish requires
 * them.
 */
export async function isOrderable(
  { brand, isForDelivery, read, sandbox, select, wishedTime }: CustomerApp,
  wishes: Wish[],
  { locationId = read(select.user.storeId), asWished = false } = {},
): Promise<boolean> {
  if (!locationId) return false;
  const fulfillmentType = isForDelivery ? EOrderOption.DELIVERY : EOrderOption.PICKUP;
  const store = sandbox.catalog.storeOf(BRAND_IDS[brand], locationId);
  // Return false for a closed restaurant, because some brands then accept no orders, not even for later.
  if (!sandbox.timeSlots.soonest(BRAND_IDS[brand], store, fulfillmentType)) return false;
  // The app accepts no orders in the last 20 minutes before closing time, but the back end does. So check this here.
  const lastMinutes = Date.now() + 20 * MINUTE;
  const isHandedOver = (time: number) => time > lastMinutes && time <= lastMinutes + SLOT;
  if (!sandbox.timeSlots.list(store, fulfillmentType).some(isHandedOver)) return false;

  const { products: menu } = sandbox.catalog.menuOf(BRAND_IDS[brand], locationId);
  const lineOf = ({ productId, quantity, modifierGroups, childItems }: Food, lineItemId: number): object => ({
    lineItemId,
    productId,
    quantity,
    modifierGroups,
    price: menu[productId]?.defaultPrice ?? 0,
    ...(childItems?.length && { childItems: childItems.map((child, index) => lineOf(child, lineItemId + index + 1)) }),
  });
  const foods: Food[] = asWished ? wishes : wishes.map((wish) => withoutSoldOut(menu, wish));
  const products = foods.map((food, index) => lineOf(addMissingChoices(menu, food), 100 * index + 101));
  const { ok } = await sandboxFetch(
    `${sandbox.url}/api/bag/tally?location=${locationId}&menuType=ALLDAY&channel=MOBILE`,
    {
      method: 'POST',
      headers: {
        brandId: BRAND_IDS[brand],
        'channel-id': 'MOBILE',
        'CORV-API-KEY': 'sandbox',
        'Session-Id': PROBE_SESSION,
        'content-type': 'application/json',
      },
      body: JSON.stringify({
        locationId,
        fulfillmentType,
        ...(isForDelivery && { deliveryAddress: { line1: '77 West Madison Street', city: 'Chicago' } }),
        isAsap: !wishedTime,
        requestedDateTime: wishedTime,
        products,
      }),
    },
  );
  return ok;
}

/**
 * Logs a dead end: the app has prevented an order, although the restaurant has the food. `npm run compare` prints only
 * this entry and the visit's plan, so the entry must show how the customer got there.
 */
export function logDeadEnd(app: CustomerApp, log: VisitLog, what: string, wishes = app.wishes) {
  log.add(`Dead end: ${what}`, [
    `Wanted: ${wishes.map(({ quantity, name }) => `${quantity} ${name}`).join(', ')}`,
    ...app.presses.map((press) => `Pressed on ${press}`),
    `Then saw: ${readTexts().join(' | ')}`,
  ]);
}

type Order = ReturnType<CustomerApp['sandbox']['orders']['placed']>[number];

/** Returns the product ids of an order's items. */
export const productsOf = (order: Order | undefined) => order?.items?.map(({ productId }) => productId) ?? [];

/**
 * Compares the order with what the customer wanted, and logs a dead end if it lacks a dish that the restaurant has.
 * `before` is the number of orders that were placed earlier.
 */
export async function checkOrder(app: CustomerApp, log: VisitLog, before: number) {
  const order = app.sandbox.orders.placed()[before];
  const { products: menu } = app.sandbox.catalog.menuOf(BRAND_IDS[app.brand], app.read(app.select.user.storeId));
  const isDish = ({ productId }: Wish) => menu[productId]?.productKind !== EProductKind.CONDIMENTS;
  const available: Wish[] = [];
  for (const wish of app.wishes) {
    if (productsOf(order).includes(wish.productId)) continue;
    if (await isOrderable(app, [wish], { locationId: order?.storeData?.storeId })) available.push(wish);
  }
  const what = order
    ? 'an order without food that the restaurant has'
    : 'no order, though the restaurant would take one';
  // If no order was placed, and only condiments would have been available, this is no dead end, because nobody orders
  // only condiments.
  if (order ? available.length > 0 : available.some(isDish)) logDeadEnd(app, log, what, available);
  resetWishes(app);
}
