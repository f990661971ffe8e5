import { fieldAt } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { BURGER, ORDER_SUBMIT_ROUTE, sellOut } from '../../../../testing/checkout';
import { shownTotals, TALLY } from '../../../../testing/openCheckout';
import { openScreen } from '../../../../testing/openScreen';
import { agreeToWalletSheet, openCheckoutToPay } from '../../../../testing/payments';
import type { App } from '../../../../testing/startApp';
import { withModifier } from '../../../../testing/withModifier';

type Visitor = Awaited<ReturnType<typeof openCheckoutToPay>>;

async function hearThatItSoldOut(app: Visitor, productId: string) {
  await act(async () => sellOut(app, productId));
  await app.idle();
}

const addWith = (dish: string, modifier: string) => (app: App) => app.add(dish, withModifier(app, dish, modifier));

test.each([
  { brand: 'Mervos', what: 'the filling', soldOut: 'with-roast-beef' },
  { brand: 'Mervos', what: 'a topping that comes with it', soldOut: 'with-pickles' },
  { brand: 'Mervos', what: 'the dish', soldOut: BURGER.Mervos },
  {
    brand: 'Mervos',
    what: 'the ice of a drink',
    soldOut: 'with-light-ice',
    arrange: addWith('house-cola-medium', 'with-light-ice'),
  },
  {
    brand: 'Mervos',
    what: 'the filling of a meal',
    soldOut: 'with-smoked-brisket',
    arrange: (app: App) => app.add('pitmaster-brisket-meal-medium'),
  },
  { brand: 'ZAQ', what: 'the filling', soldOut: 'with-double-beef' },
  {
    brand: 'ZAQ',
    what: 'one of two sauces',
    soldOut: 'honey-ember-RG',
    arrange: addWith('bone-in-wings-6', 'honey-ember-RG'),
  },
  { brand: 'Nobix', what: 'the filling', soldOut: 'with-beef-patty' },
] as const)('$brand, $what sells out: the bag’s changes open, and nothing can be paid', async (row) => {
  const { brand, soldOut } = row;
  const app = await openCheckoutToPay({ brand, arrange: 'arrange' in row ? row.arrange : undefined });
  if (brand === 'Mervos') await app.press('Pay with new card');
  await hearThatItSoldOut(app, soldOut);

  expect(app.currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: [soldOut] } });
  expect(screen.getByText('Proceed to Checkout')).toBeDisabled();
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(false);
});

test.each([
  ['Mervos', 'with-roast-beef'],
  ['ZAQ', 'with-double-beef'],
] as const)('%s, a new menu has another filling: the burger is not ordered without any', async (brand, soldOut) => {
  const app = await openCheckoutToPay({ brand });
  const { catalog } = app.sandbox;
  const id = BURGER[brand];
  const modifiers = app.read(app.select.menu.products)[id]?.modifiers?.map((group) => ({
    ...group,
    modifierItems: group.modifierItems?.map((item) =>
      item.modifierProductId === soldOut ? { ...item, modifierProductId: 'with-bacon' } : item,
    ),
  }));
  catalog.changeProduct(id, { modifiers });
  catalog.setUnavailable(soldOut);
  const question = { locationId: app.read(app.select.user.storeId) };
  await act(async () => void app.dispatch(app.endpoints.getMenuData.initiate(question, { forceRefetch: true })));
  await app.idle();

  await app.press('Modify');
  await app.press(/^PDP /);
  await app.press('Proceed to Checkout');
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  expect(JSON.stringify(app.sandbox.requests(ORDER_SUBMIT_ROUTE))).toContain('with-bacon');
  expect(app.sandbox.orders.placed()).toHaveLength(1);
});

test('a burger whose filling was out has it again once that is back', async () => {
  const app = await openCheckoutToPay({ brand: 'ZAQ' });
  await hearThatItSoldOut(app, 'with-double-beef');
  expect(app.currentRoute()?.name).toBe('BAG_CHANGES');

  await act(async () => sellOut(app, 'with-double-beef', true));
  expect(JSON.stringify(app.read(app.select.tally.postBody).products)).toContain('with-double-beef');
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s says that an extra has sold out, and neither charges nor orders it',
  async (brand) => {
    const app = await openCheckoutToPay({ brand, arrange: addWith(BURGER[brand], 'with-bacon') });
    const { Total: before } = shownTotals();
    // Open the card form first. It must close, so that the customer learns of the sold-out extra.
    if (brand === 'Mervos') await app.press('Pay with new card');
    await hearThatItSoldOut(app, 'with-bacon');

    expect(screen.getByText(/^Sold out, .+ (Hearth Classic|Rookie Burger): Bacon$/)).toBeOnTheScreen();
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    const { Total: now } = shownTotals();
    expect(now).not.toBe(before);

    await app.press('Pay with Google Pay');
    expect(await agreeToWalletSheet(app)).toContain(now);
    const [priced, ordered] = [app.sandbox.requests(TALLY).at(-1), app.sandbox.requests(ORDER_SUBMIT_ROUTE)[0]];
    expect(JSON.stringify(fieldAt(ordered?.body, 'orderData', 'products'))).not.toContain('bacon');
    expect(JSON.stringify(fieldAt(priced?.body, 'products'))).not.toContain('bacon');
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  },
);

test.each([
  ['extra cheese', 'extra-cheese', 'with-cheese'],
  ['added bacon', 'add-bacon', 'with-bacon'],
])('Nobix takes %s off the burger before it can be paid, once there is none left', async (_, level, soldOut) => {
  const app = await openCheckoutToPay({ brand: 'Nobix', arrange: addWith(BURGER.Nobix, level) });
  const { Total: before } = shownTotals();
  await hearThatItSoldOut(app, soldOut);
  expect(app.currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: [level] } });
  expect(app.read(app.select.tally.hasCurrentPrice)).toBe(false);

  await app.press('Remove Add-Ons');
  await app.press('Proceed to Checkout');
  expect(shownTotals().Total).not.toBe(before);
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  expect(app.sandbox.orders.placed()).toHaveLength(1);
  expect(JSON.stringify(app.sandbox.requests(ORDER_SUBMIT_ROUTE))).not.toContain(level);
});

test.each([
  [
    'says that the mayo of a burger has sold out',
    BURGER.Nobix,
    'mayo',
    undefined,
    /^Sold out, .+ Cruiser Burger: Mayo$/,
  ],
  [
    'says so of a sauce that can’t be refused',
    'garage-burger',
    'garage-sauce',
    undefined,
    / Garage Burger: Garage Sauce$/,
  ],
  ['says nothing to those who want none', BURGER.Nobix, 'mayo', 'no-mayo', undefined],
  ['says nothing of what was not added', 'garage-burger', 'jalapenos', undefined, undefined],
] as const)('Nobix %s', async (_, burger, topping, modifier, text) => {
  const fields = (app: App) => (modifier ? withModifier(app, burger, modifier) : {});
  const app = await openScreen('CHECKOUT', undefined, {
    brand: 'Nobix',
    restaurant: true,
    arrange: (started) => started.add(burger, fields(started)),
  });
  await hearThatItSoldOut(app, `with-${topping}`);
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.queryByText(/^Sold out/)).toBeNull();
});

test.each([
  ['Mervos', 'with-roast-beef'],
  ['ZAQ', 'with-double-beef'],
  ['Nobix', 'with-beef-patty'],
] as const)(
  '%s, the filling sells out under the open wallet: nothing is ordered without it',
  async (brand, soldOut) => {
    const app = await openCheckoutToPay({ brand });
    await app.press('Pay with Google Pay');
    await hearThatItSoldOut(app, soldOut);
    await agreeToWalletSheet(app);

    expect(app.sandbox.requests(ORDER_SUBMIT_ROUTE)).toHaveLength(1);
    expect(app.sandbox.orders.placed()).toEqual([]);
    expect(app.currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: [soldOut] } });
  },
);

test.each([
  ['Mervos', 'lacks', 'woodland-melt', undefined, [/^remove$/i, /^Woodland Melt was removed/]],
  ['ZAQ', 'lacks', 'red-card-burger', undefined, [/^remove$/i, /^Red Card Burger was removed/]],
  ['Nobix', 'lacks', 'coastal-burger', undefined, [/^remove$/i, /^Coastal Burger was removed/i]],
  ['Mervos', 'sells without bacon', 'sunday-chicken', 'with-bacon', ['Modify', /^PDP Update/]],
  ['ZAQ', 'sells without bacon', 'halftime-wrap', 'with-bacon', ['Modify', /^PDP Update/]],
  ['Nobix', 'sells without bacon', 'crispy-coupe', 'add-bacon', ['Remove Add-Ons', 'Add-Ons Removed']],
] as const)(
  '%s, the customer picks a restaurant that %s the %s: only that one is asked about, and the menu stays as it is',
  async (brand, _, dish, topping, presses) => {
    const arrange = (app: App) => app.add(dish, topping ? withModifier(app, dish, topping) : {});
    const app = await openCheckoutToPay({ brand, arrange });
    await act(() => app.pickRestaurant({ Mervos: '1046', ZAQ: '2046', Nobix: '3046' }[brand]));
    await app.idle();
    const menu = app.read(app.select.menu.products);
    expect(app.currentRoute()?.name).toBe('BAG_CHANGES');
    expect(screen.getAllByTestId(/Title - unavailable$/)).toHaveLength(1);
    const picture = screen.getByTestId(/Image - unavailable$/);
    expect(picture).toHaveProp('source', { uri: expect.stringContaining('/pictures/') });

    for (const control of presses) await app.press(control);
    await app.press('Proceed to Checkout');
    expect(app.currentRoute()?.name).toBe('CHECKOUT');
    expect(app.read(app.select.tally.hasCurrentPrice)).toBe(true);
    expect(app.read(app.select.menu.products)).toEqual(menu);
  },
);
