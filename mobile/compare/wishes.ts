import { type BagLine, EOrderOption, EProductKind } from '@corvane/core';
import { type CustomerApp, resetWishes } from './customerApp';
import { addMissingChoices, type Food, withoutSoldOut } from './planDish';
import { readTexts } from './readScreen';
import type { VisitLog } from './visitLog';

/** A dish that the simulated customer wants to order, with its name on the menu. */
export type Wish = Food & { name: string };

const MINUTE = 60_000;
const SLOT = 15 * MINUTE;

/**
 * The session id of the requests that `isOrderable` sends. The log leaves out requests with this id, because the app
 * hasn't sent them.
 */
export const PROBE_SESSION = 'somebody else';

export const SANDBOX_BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** Returns the dishes in the bag as `Wish` objects. Leaves out removed dishes, which the app still stores. */
export function wishesInBag({ read, sandbox, select }: CustomerApp): Wish[] {
  const nameOf = ({ productId }: BagLine) => read(select.product.byId(productId)).displayName ?? productId;
  const removed = read(select.bag.itemIdsToRemove);
  const lines = read(select.bag.items).filter(({ lineItemId }) => !removed.includes(lineItemId));
  // Convert the ids back to the sandbox's own, because `npm run compare -- --other` changes the ids that the app
  // receives.
  return sandbox.answers.idInSandbox(lines.map((line) => ({ ...line, name: nameOf(line) })));
}

/**
 * Resolves with true only if the sandbox accepts these dishes. If the customer then can't order them, the app probably
 * has a bug.
 */
export async function isOrderable(
  { brand, isForDelivery, read, sandbox, select, wishedTime }: CustomerApp,
  wishes: Wish[],
  { locationId = read(select.user.storeId), keepsSoldOutChoices = false } = {},
): Promise<boolean> {
  if (!locationId) return false;
  const fulfillmentType = isForDelivery ? EOrderOption.DELIVERY : EOrderOption.PICKUP;
  const store = sandbox.catalog.storeOf(SANDBOX_BRAND_IDS[brand], locationId);
  // Return false if no ASAP order is possible. The app may then also block orders for later, which isn't a bug.
  const soonest = sandbox.timeSlots.soonest(SANDBOX_BRAND_IDS[brand], store, fulfillmentType);
  if (!soonest) return false;
  // Return false if the restaurant closes within about 20 minutes. The app may then reject orders that the sandbox
  // accepts.
  const soon = Math.max(soonest, Date.now() + 20 * MINUTE);
  const isNextSlot = (time: number) => time > soon && time <= soon + SLOT;
  if (!sandbox.timeSlots.list(store, fulfillmentType).some(isNextSlot)) return false;

  const { products: menu } = sandbox.catalog.menuOf(SANDBOX_BRAND_IDS[brand], locationId);
  const lineOf = ({ productId, quantity, modifierGroups, childItems }: Food, lineItemId: number): object => ({
    lineItemId,
    productId,
    quantity,
    modifierGroups,
    price: menu[productId]?.defaultPrice ?? 0,
    ...(childItems?.length && { childItems: childItems.map((child, index) => lineOf(child, lineItemId + index + 1)) }),
  });
  const foods: Food[] = keepsSoldOutChoices ? wishes : wishes.map((wish) => withoutSoldOut(menu, wish));
  const products = foods.map((food, index) => lineOf(addMissingChoices(menu, food), 100 * index + 101));
  const { ok } = await sandboxFetch(
    `${sandbox.url}/api/bag/tally?location=${locationId}&menuType=ALLDAY&channel=MOBILE`,
    {
      method: 'POST',
      headers: {
        brandId: SANDBOX_BRAND_IDS[brand],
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

/** Logs a dead end, such as a dish that the customer can't add, although the restaurant has it. */
export function logDeadEnd(app: CustomerApp, log: VisitLog, what: string, wishes = app.wishes) {
  log.add(`Dead end: ${what}`, [
    `Wanted: ${wishes.map(({ quantity, name }) => `${quantity} ${name}`).join(', ')}`,
    // Add the customer's presses to this entry, because `npm run compare` prints dead ends, but not the whole log.
    ...app.presses.map((press) => `Pressed on ${press}`),
    `Then saw: ${readTexts().join(' | ')}`,
  ]);
}

type Order = ReturnType<CustomerApp['sandbox']['orders']['placed']>[number];

export const productIdsOfOrder = (order: Order | undefined) => order?.items?.map(({ productId }) => productId) ?? [];

/**
 * Logs an error if a wanted dish wasn't ordered, although it is available. Then forgets what the customer wanted and
 * pressed. `before` is the number of orders before the payment.
 */
export async function checkOrder(app: CustomerApp, log: VisitLog, before: number) {
  const order = app.sandbox.orders.placed()[before];
  const { products: menu } = app.sandbox.catalog.menuOf(
    SANDBOX_BRAND_IDS[app.brand],
    app.read(app.select.user.storeId),
  );
  const isDish = ({ productId }: Wish) => menu[productId]?.productKind !== EProductKind.CONDIMENTS;
  const available: Wish[] = [];
  for (const wish of app.wishes) {
    if (productIdsOfOrder(order).includes(wish.productId)) continue;
    if (await isOrderable(app, [wish], { locationId: order?.storeData?.storeId })) available.push(wish);
  }
  const what = order
    ? 'an order without food that the restaurant has'
    : 'no order, though the restaurant would take one';
  // Expect an order only if a dish is available, because customers don't order just condiments, such as ketchup.
  const shouldHaveOrdered = available.some(isDish);
  const isIncomplete = available.length > 0;
  if (order ? isIncomplete : shouldHaveOrdered) logDeadEnd(app, log, what, available);
  resetWishes(app);
}
