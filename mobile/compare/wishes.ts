import type { BagLine, SelectedModifierGroup } from '@corvane/core';
import type { Protocol } from './protocol';
import { readTexts } from './readScreen';
import type { Visitor } from './visitor';

type Food = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[]; childItems?: Food[] };

export type Wish = Food & { words: string };

/** The session of somebody else, who asks for the same food at the same moment. */
export const ASKING = 'somebody else';

export const BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

export function wishesInBag({ read, select }: Visitor): Wish[] {
  const nameOf = ({ productId }: BagLine) => read(select.product.byId(productId)).displayName ?? productId;
  return read(select.bag.items).map((line) => ({ ...line, words: `${line.quantity} ${nameOf(line)}` }));
}

/** Whether the customer's restaurant would now take an order for these, to be picked up as soon as possible. */
export async function canBeHad({ brand, read, sandbox, select }: Visitor, wishes: Wish[]): Promise<boolean> {
  const locationId = read(select.user.storeId);
  const { products: menu } = sandbox.catalog.menuOf(BRAND_IDS[brand], locationId);
  const lineOf = ({ productId, quantity, modifierGroups, childItems }: Food, lineItemId: number): object => ({
    lineItemId,
    productId,
    quantity,
    modifierGroups,
    price: menu[productId]?.defaultPrice ?? 0,
    ...(childItems?.length && { childItems: childItems.map((child, index) => lineOf(child, lineItemId + index + 1)) }),
  });
  const products = wishes.map((wish, index) => lineOf(wish, 100 * index + 101));
  const { ok } = await sandboxFetch(
    `${sandbox.url}/api/bag/tally?location=${locationId}&menuType=ALLDAY&channel=MOBILE`,
    {
      method: 'POST',
      headers: {
        brandId: BRAND_IDS[brand],
        'channel-id': 'MOBILE',
        'CORV-API-KEY': 'sandbox',
        'Session-Id': ASKING,
        'content-type': 'application/json',
      },
      body: JSON.stringify({ locationId, fulfillmentType: 'PICKUP', isAsap: true, products }),
    },
  );
  return ok;
}

const areInOrder = (
  { productId }: Wish,
  order: ReturnType<Visitor['sandbox']['orders']['placed']>[number] | undefined,
) => order?.items?.some((item) => item.productId === productId);

const NO_ORDER = 'No order, though the restaurant would take one';

/** Names a customer who went without food that the restaurant has, with all that a developer needs to know. */
export async function judgeOrder(app: Visitor, protocol: Protocol, before: number) {
  const order = app.sandbox.orders.placed()[before];
  const presses = app.presses.splice(0);
  const missing = app.wishes.splice(0).filter((wish) => !areInOrder(wish, order));
  const available: string[] = [];
  for (const wish of missing) if (await canBeHad(app, [wish])) available.push(wish.words);
  if (available.length === 0) return;
  protocol.add(order ? 'An order without food that the restaurant has' : NO_ORDER, [
    `Wanted: ${available.join(', ')}`,
    ...presses.map((press) => `Pressed on ${press}`),
    `And there it ended: ${readTexts().join(' | ')}`,
  ]);
}
