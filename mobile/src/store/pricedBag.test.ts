import { getBagDiscount, roundPriceToString, sumOf } from '@corvane/core';
import type { Brand } from '../../../testing/setBuild';
import { applyPromoCode, BURGER, confirmAddress, placeOrder, priceBag } from '../../testing/checkout';
import { type App, NOON, startApp } from '../../testing/startApp';
import { withModifier } from '../../testing/withModifier';

const HAPPY_HOUR = '2026-06-10T14:30:00-05:00';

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
])('%s: products, a combo and a deal cost the same in the bag as the server charges', async (brand, ...row) => {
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

test.each([
  ['free delivery, which lowers no price in the bag', 'NOFEES', {}],
  ['10% off, although the bag’s discount can’t be loaded', 'SAVE10', { status: 503 }],
])('Nobix charges an order with %s', async (_, code, fault) => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  await confirmAddress(app);
  app.add(BURGER.Nobix);
  app.sandbox.faults.add('POST /customer/account/discount', { ...fault, times: 99 });
  await applyPromoCode(app, code);

  expect(Number((await price(app)).saving)).toBeGreaterThan(0);
});

describe.each([
  ['the server', false],
  ['the phone', true],
])('a Nobix discount that was calculated by %s is the one that is charged', (_who, isOnPhone) => {
  test.each<[string, Record<string, number>, string]>([
    ['amount-off', { 'chili-hot-rod': 2, 'main-street-dog': 1 }, NOON],
    ['percent-off', { 'fudge-sundae': 2, 'cookie-pileup': 1 }, NOON],
    ['whole-order', { 'redline-burger': 2, 'luau-burger': 1 }, NOON],
    ['pair', { 'glovebox-wrap': 2, 'spark-plug-wrap': 1 }, NOON],
    ['combo', { 'crispy-coupe-combo-medium': 1 }, NOON],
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
    expect(app.sandbox.requests('POST /customer/account/discount').length > 0).toBe(!isOnPhone);
  });
});

test.each([
  ['whole-order', 'soft-pretzel'],
  ['with-spend', 'chicken-pebbles-small'],
  ['evening', 'banana-shake-small'],
])('the app calculates no discount for %s if only %s is in the bag', async (offerId, dish) => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  useOlderOrderSystem(app);
  app.add(dish);
  app.redeem(offerId);
  await app.settled();
  expect(app.read(app.select.bag.discount).discountedPrice).toBeUndefined();
});

test('a Nobix guest gets the automatic discounts that are valid now', async () => {
  const app = await startApp({ brand: 'Nobix', restaurant: true, now: HAPPY_HOUR });
  app.add('blue-comet-slush-medium', { quantity: 2 });
  app.add('cheese-dippers');

  const shown = await discountInBag(app);
  const priced = await price(app);

  expect(priced.discounts).toHaveLength(2);
  expect(priced.food).toBe(shown);
});

test.each([
  ['with its totals', false],
  ['of the lines alone', true],
])(
  'a Nobix combo with a promotion costs the same in the bag as the server charges, after a response %s',
  async (_answer, isOther) => {
    const app = await startApp({
      brand: 'Nobix',
      restaurant: true,
      before({ answers, catalog }) {
        answers.setOther(isOther);
        catalog.changeProduct('cruiser-combo-medium', { promoPrice: 8.71 });
      },
    });
    app.add('cruiser-combo-medium', { quantity: 3 });

    const shown = await discountInBag(app);
    expect([shown, (await price(app)).food]).toEqual(['26.13', '26.13']);
    // If this subtotal were higher by a fraction of a cent, the app would show a discount on the whole order.
    expect(Number(app.read(app.select.bag.discount).subTotal)).toBe(26.13);
  },
);

test('the more expensive hot dog of a Nobix combo is charged as the bag shows it, even if the default one comes last', async () => {
  const id = 'pick-a-dog-combo';
  const app = await startApp({
    brand: 'Nobix',
    restaurant: true,
    before({ catalog }) {
      const [dogs, ...others] = catalog.menuOf('NOBIX').products[id]?.childProducts ?? [];
      if (dogs) {
        catalog.changeProduct(id, { childProducts: [{ ...dogs, products: [...dogs.products].reverse() }, ...others] });
      }
    },
  });
  const slots = app.read(app.select.product.filledChildProductsWithGroups(id));
  const childItems = slots.flatMap(({ defaultProductId }, position) => {
    const wanted = position === 0 ? 'desert-dog' : defaultProductId;
    return app.core.getFlatProducts(slots.slice(position, position + 1)).filter((entry) => entry.id === wanted);
  });
  app.add(id, { childItems: childItems.map(app.core.createSelectedChildProduct) });

  const shown = app.read(app.select.bag.subtotals());
  expect(shown).toBe(roundPriceToString((await price(app)).subTotal));
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a promo code reduces the price in checkout and in the order',
  async (brand) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    // For ZAQ, use a burger for which the customer has no offer. An offer that saves more would replace the code.
    app.add(brand === 'ZAQ' ? 'home-turf-burger' : BURGER[brand], { quantity: 2 });
    const { dispatch, endpoints, read, select } = app;
    const code = {
      promocode: 'members',
      location: { id: read(select.user.storeId) },
      customerTimezone: 'America/Chicago',
      deviceInfo: { deviceId: 'phone' },
      disablePromoUiBrands: brand === 'ZAQ',
    };
    await dispatch(endpoints.applyPromoCode.initiate(code)).unwrap();
    await app.settled();

    const priced = await price(app);
    await placeOrder(app);

    expect(priced.saving).toBe('2.00');
    expect(app.sandbox.requests('POST /order/submit')).toMatchObject([
      { body: { payments: [{ details: { amount: priced.total } }] } },
    ]);
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s: the price of a delivery contains its fee', async (brand) => {
  const app = await startApp({ brand, signedIn: true, restaurant: true });
  app.add(BURGER[brand], { quantity: 3 });
  await confirmAddress(app);

  const { data } = await priceBag(app);

  expect(data?.fees).toMatchObject([{ amount: 3.99 }]);
  expect(data?.subTotal).toBe(Number(app.read(app.select.bag.subtotals())));
});

test('a Nobix bag that is changed while requests are in flight ends with the chosen food at the shown price', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true, now: HAPPY_HOUR });
  const { dispatch, read, select } = app;
  const { incrementBagItem, markItemsToRemove, removeMarkedItems, undoItemToRemove } = app.slices.bag.actions;
  const lineOf = (id: string) => read(select.bag.items).find(({ productId }) => productId === id)?.lineItemId ?? 0;

  app.add('cruiser-burger', { quantity: 2 });
  app.add('fudge-sundae');
  app.add('blue-comet-slush-medium');
  app.redeem('set-price');
  dispatch(markItemsToRemove([lineOf('fudge-sundae'), lineOf('blue-comet-slush-medium')]));
  await app.settled();
  dispatch(incrementBagItem(lineOf('cruiser-burger')));
  await app.pickRestaurant('3003');
  dispatch(undoItemToRemove(lineOf('blue-comet-slush-medium')));
  app.add('cheese-dippers');
  dispatch(removeMarkedItems());
  const shown = await discountInBag(app);
  const priced = await price(app);

  const food = { 'cruiser-burger': 3, 'blue-comet-slush-medium': 1, 'cheese-dippers': 1 };
  expect(read(select.bag.itemCountByProductIdMap)).toEqual(food);
  expect(priced.discounts).toHaveLength(3);
  expect(priced.food).toBe(shown);
});
