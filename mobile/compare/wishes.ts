import { type BagLine, EOrderOption, EProductKind } from '@corvane/core';
import { type CustomerApp, resetWishes } from './customerApp';
import { addMissingChoices, type Food, withoutSoldOut } from './planDish';
import { readTexts } from './readScreen';
import type { VisitLog } from './visitLog';

export type Wish = Food & { name: string };

const MINUTE = 60_000;
const SLOT = 15 * MINUTE;

/** Marks the requests of `isOrderable`. The log leaves them out, because the app hasn't sent them. */
export const PROBE_SESSION = 'somebody else';

export const SANDBOX_BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** Leaves out removed dishes, which the app still stores. */
export function wishesInBag({ read, sandbox, select }: CustomerApp): Wish[] {
  const nameOf = ({ productId }: BagLine) => read(select.product.byId(productId)).displayName ?? productId;
  const removed = read(select.bag.itemIdsToRemove);
  const lines = read(select.bag.items).filter(({ lineItemId }) => !removed.includes(lineItemId));
  // `npm run compare -- --other` changes the ids that the app receives, so convert them back.
  return sandbox.answers.idInSandbox(lines.map((line) => ({ ...line, name: nameOf(line) })));
}

/** True only if the sandbox accepts these dishes. If the app then refuses them, it probably has a bug. */
export async function isOrderable(
  { brand, isForDelivery, read, sandbox, select, wishedTime }: CustomerApp,
  wishes: Wish[],
  { locationId = read(select.user.storeId), keepsSoldOutChoices = false } = {},
): Promise<boolean> {
  if (!locationId) return false;
  const fulfillmentType = isForDelivery ? EOrderOption.DELIVERY : EOrderOption.PICKUP;
  const store = sandbox.catalog.storeOf(SANDBOX_BRAND_IDS[brand], locationId);
  // If the restaurant can't take an ASAP order, the app may also block orders for later, which isn't a bug.
  const soonest = sandbox.timeSlots.soonest(SANDBOX_BRAND_IDS[brand], store, fulfillmentType);
  if (!soonest) return false;
  // If the restaurant closes within about 20 minutes, the app may reject orders that the sandbox accepts.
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

/** For example, the customer can't add a dish, although the restaurant has it. */
export function logDeadEnd(app: CustomerApp, log: VisitLog, what: string, wishes = app.wishes) {
  log.add(`Dead end: ${what}`, [
    `Wanted: ${wishes.map(({ quantity, name }) => `${quantity} ${name}`).join(', ')}`,
    // Repeat the presses here, because `npm run compare` prints dead ends, but not the whole log.
    ...app.presses.map((press) => `Pressed on ${press}`),
    `Then saw: ${readTexts().join(' | ')}`,
  ]);
}

type Order = ReturnType<CustomerApp['sandbox']['orders']['placed']>[number];

export const productIdsOfOrder = (order: Order | undefined) => order?.items?.map(({ productId }) => productId) ?? [];

/** Logs an error if an available dish wasn't ordered. `before` is the number of orders before the payment. */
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
  // Customers don't order just condiments, such as ketchup, so expect an order only if a dish is available.
  const shouldHaveOrdered = available.some(isDish);
  const isIncomplete = available.length > 0;
  if (order ? isIncomplete : shouldHaveOrdered) logDeadEnd(app, log, what, available);
  resetWishes(app);
}
