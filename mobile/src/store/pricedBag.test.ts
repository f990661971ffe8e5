import { getBagDiscount, type NewBagLine, roundPriceToString, sumOf } from '@corvane/core';
import type { Brand } from '../../../testing/setBuild';
import { type App, NOON, startApp } from '../../testing/startApp';

const HAPPY_HOUR = '2026-06-10T14:30:00-05:00';

const withModifier = (app: App, productId: string, modifierId: string): Partial<NewBagLine> => {
  const groups = app.read(app.select.product.filledModifiers(productId));
  const offered = groups.flatMap(({ productGroupId, modifierItems }) =>
    modifierItems.flatMap((item) => [item, ...(item.modifierItems ?? [])]).map((item) => ({ ...item, productGroupId })),
  );
  const item = offered.find(({ modifierProductId }) => modifierProductId === modifierId);
  if (!item) throw new Error(`${productId} has no ${modifierId}`);
  const modifiers = [{ productId: modifierId, quantity: 1, price: item.price ?? 0 }];
  return { modifierGroups: [{ productId: item.productGroupId, modifiers }] };
};

async function price(app: App) {
  const { data, error } = await app.dispatch(app.endpoints.postTally.initiate({}));
  if (!data) throw new Error(`Not priced: ${JSON.stringify(error)}`);
  const saving = sumOf(data.discounts, ({ amount }) => amount);
  return { ...data, saving: roundPriceToString(saving), food: roundPriceToString(data.subTotal - saving) };
}

async function discountInBag(app: App) {
  app.dispatch(getBagDiscount());
  await app.settled();
  return roundPriceToString(Number(app.read(app.select.bag.discount).discountedPrice));
}

const useOlderOrderSystem = ({ dispatch, slices }: App) =>
  dispatch(slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: 'false' } }));

test.each<[Brand, string, string, string, string, number]>([
  ['Mervos', 'hearth-classic', 'with-bacon', 'hearth-classic-meal-medium', 'hearth-classic', 3],
  ['ZAQ', 'bone-in-wings-10', 'honey-ember-RG', 'kickoff-bundle', 'rookie-burger', 8],
  ['Nobix', 'cruiser-burger', 'add-bacon', 'cruiser-combo-medium', 'cruiser-burger', 3],
])('%s: products, a combo and a deal cost in the bag what the server charges', async (brand, ...row) => {
  const [customised, modifier, combo, onDeal, dealPrice] = row;
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.add(onDeal, { quantity: 2 });
  app.add(customised, withModifier(app, customised, modifier));
  app.add(combo);
  expect(app.read(app.select.bag.subtotals())).toBe(roundPriceToString((await price(app)).subTotal));

  app.redeem('set-price');
  const shown = await discountInBag(app);
  const priced = await price(app);

  const regularPrice = app.read(app.select.product.byId(onDeal)).defaultPrice ?? 0;
  expect(priced.saving).toBe(roundPriceToString(regularPrice - dealPrice));
  expect(priced.food).toBe(shown);
  expect(sumOf(priced.items, ({ quantity }) => quantity)).toBe(4);
  expect(app.read(app.select.tally.totalAmount)).toBe(priced.total);
  expect(app.sandbox.requests().filter(({ refusal }) => refusal)).toEqual([]);
});

describe.each([
  ['the server', false],
  ['the phone', true],
])('a Nobix discount worked out by %s is the one charged', (_who, isOnPhone) => {
  test.each<[string, Record<string, number>, string]>([
    ['amount-off', { 'chili-hot-rod': 2, 'main-street-dog': 1 }, NOON],
    ['percent-off', { 'fudge-sundae': 2, 'cookie-pileup': 1 }, NOON],
    ['pair', { 'glovebox-wrap': 2, 'spark-plug-wrap': 1 }, NOON],
    ['get-free', { 'bacon-roadster': 1, 'potato-pops-medium': 2 }, NOON],
    ['get-percent-off', { 'redline-burger': 2, 'luau-burger': 1 }, NOON],
    ['set-price', { 'cruiser-burger': 2, 'blue-comet-slush-medium': 3, 'cheese-dippers': 1 }, HAPPY_HOUR],
  ])('%s on %j', async (offerId, quantities, now) => {
    const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true, now });
    if (isOnPhone) useOlderOrderSystem(app);
    for (const [productId, quantity] of Object.entries(quantities)) app.add(productId, { quantity });
    app.redeem(offerId);

    if (isOnPhone) app.dispatch(app.core.calculateBagDiscountAction());
    const shown = isOnPhone ? app.read(app.select.bag.discount).discountedPrice : await discountInBag(app);
    const priced = await price(app);

    expect(Number(priced.saving)).toBeGreaterThan(0);
    expect(priced.food).toBe(shown);
    expect(app.read(app.select.bag.itemCountByProductIdMap)).toEqual(quantities);
    expect(app.sandbox.requests('POST /customer/account/discount')).toHaveLength(isOnPhone ? 0 : 2);
  });
});

test('a Nobix guest gets the automatic discounts of the hour', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true, now: HAPPY_HOUR });
  app.add('blue-comet-slush-medium', { quantity: 2 });
  app.add('cheese-dippers');

  const shown = await discountInBag(app);
  const priced = await price(app);

  expect(priced.discounts).toHaveLength(2);
  expect(priced.food).toBe(shown);
});
