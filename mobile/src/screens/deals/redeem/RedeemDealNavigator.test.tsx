/*
 * Drives the redemption of deals through the whole app, from the deal's page to the bag and its
 * priced total. Most tests open a screen with a prepared account, press buttons by their visible
 * names and then read the route, the store or the sandbox's prices. `before` changes the catalog,
 * offers or flags that the app will load, while `arrange` works on the app itself, for instance to
 * fill the bag. Steps come with a preselected item, which is why many tests press "Next" without
 * choosing one.
 */
import { act, screen } from '@testing-library/react-native';
import { applyPromoCode, BURGER, priceBag } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { SANDBOX_BRAND_IDS } from '../../../../testing/orders';
import type { App, AppOptions } from '../../../../testing/startApp';

const MEMBER = { signedIn: true, restaurant: true, stack: 'ROOT_DEALS_STACK' } as const;

/** Presses a button a second after the last press, so that the two presses can't count as a double tap. */
function pressLater(app: Awaited<ReturnType<typeof openScreen>>, button: string) {
  // The clock is moved first, because the press is judged by the time at which it happens.
  app.setNow(Date.now() + 1000);
  return app.press(button);
}

// `steps` counts the pages and `units` the items that reach the bag. A price is written as a
// string where its final zeros matter: "$2" would also be found in "$2.49", but "$2.00" is not.
test.each([
  { id: 'pair', steps: 2, units: 2, price: 3 },
  { id: 'up-to-three', steps: 1, units: 1, price: '2.00' },
  { id: 'get-free', steps: 2, units: 2, price: '8.49' },
  { id: 'get-two', steps: 3, units: 3, price: '9.99' },
  { id: 'get-same-combo', steps: 2, units: 2, price: '4.87' },
  { id: 'get-percent-off', steps: 2, units: 2, price: 9.39, lastChoice: 'Woodland Melt' },
])('the Mervos deal $id is priced as its last step promised', async ({ id, steps, units, price, lastChoice }) => {
  const app = await openScreen('DEAL_DETAILS', { id }, MEMBER);
  await app.press('Redeem online');
  // Three steps take two presses on "Next", as the last page has "Add to Bag" instead.
  for (let step = 1; step < steps; step++) await pressLater(app, 'Next');
  if (lastChoice) await app.press(lastChoice);
  // The pattern finds the total in the title block, since the cards abbreviate the word to "cal".
  // The text goes on after the price, hence the inexact match.
  expect(screen.getByText(/calories$/)).toHaveTextContent(`$${price}`, { exact: false });

  await pressLater(app, 'Add to Bag');

  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  // Quantities are summed because two equal dishes can share one line.
  expect(app.read(app.select.bag.items).reduce((sum, { quantity }) => sum + quantity, 0)).toBe(units);
  const { data } = await act(() => priceBag(app));
  // Tax isn't part of the promised price. The subtraction can leave a tiny rounding error, so the
  // comparison is approximate.
  expect((data?.total ?? 0) - (data?.tax ?? 0)).toBeCloseTo(Number(price));
});

// The deal needs two dishes. With an empty bag there are two steps, and each dish already held
// removes one, so those rows have no "Next" among their presses.
test.each([
  { brand: 'Nobix', held: [], presses: ['Redeem Reward', 'Glovebox Wrap', 'Next', 'Spark Plug Wrap', 'Add to Bag'] },
  { brand: 'Nobix', held: ['glovebox-wrap'], presses: ['Redeem Reward', 'Spark Plug Wrap', 'Add to Bag'] },
  { brand: 'Nobix', held: ['back-seat-wrap'], presses: ['Redeem Reward', 'Spark Plug Wrap', 'Add to Bag'] },
  { brand: 'Mervos', held: ['mini-ham'], presses: ['Redeem online', 'Add to Bag'] },
] as const)('$brand: with $held in the bag, a deal on two dishes takes as many as it lacks', async (row) => {
  const { brand, held, presses } = row;
  function arrange(app: App) {
    for (const id of held) app.add(id);
  }
  const app = await openScreen('DEAL_DETAILS', { id: 'pair' }, { ...MEMBER, brand, arrange });
  for (const button of presses) await pressLater(app, button);

  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  // Either 0 held and 2 chosen, or 1 held and 1 chosen. A count of 3 would mean that the held dish
  // was ignored.
  expect(app.read(app.select.bag.badgeCount)).toBe(2);
  expect(app.read(app.select.bag.isDealFulfilled)).toBe(true);
});

test('a Nobix combo is reported to the customer-data service with its own price', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'get-same-combo' }, { ...MEMBER, brand: 'Nobix' });
  for (const button of ['Redeem Reward', 'Next', 'Add to Bag']) await pressLater(app, button);
  const events = globalThis.serviceCalls?.filter(({ operation }) => operation === 'logCommerceEvent');
  // Arrays must match in length here, so this also proves that there was exactly one event with
  // exactly two products.
  expect(events).toMatchObject([{ args: [{ products: [{ price: 5.57 }, { price: 5.57 }] }] }]);
});

test.each([
  { brand: 'Mervos', dish: 'tall-order' },
  { brand: 'ZAQ', dish: 'title-game-burger' },
] as const)('at $brand, a dish on sale comes with its deal at the sale price', async ({ brand, dish }) => {
  // The sale price is set before the app loads its menu.
  const before: AppOptions['before'] = ({ catalog }) => catalog.changeProduct(dish, { promoPrice: 6 });
  const app = await openScreen('REDEEM_DEAL', { id: 'get-free' }, { signedIn: true, restaurant: true, brand, before });
  await app.press('Next');
  // The sum is 6 for the dish plus 0 for the free item. The pattern is anchored, so no other price
  // may come first.
  expect(screen.getByText(/^\$6\.00/)).toBeOnTheScreen();
  await pressLater(app, 'Add to Bag');

  // The bag holds the free item, too, so the test looks for one matching entry and ignores the
  // rest.
  expect(app.read(app.select.bag.items)).toContainEqual(expect.objectContaining({ productId: dish, price: 6 }));
});

test('a dish without a size is named without one', async () => {
  // `getByText` compares a string with the whole text, so a trailing size or an "undefined" after
  // the name would fail the test.
  const before: AppOptions['before'] = ({ catalog }) => catalog.changeProduct('tall-order', { size: undefined });
  const app = await openScreen('DEAL_DETAILS', { id: 'get-free' }, { ...MEMBER, before });
  await app.press('Redeem online');

  expect(screen.getByText('Selections: Tall Order')).toBeOnTheScreen();
});

test('with the free item in the bag, the step that is left sells at the regular price', async () => {
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'get-free' },
    { ...MEMBER, arrange: (app) => app.add('corkscrew-fries-medium') },
  );

  await app.press('Redeem online');

  // "Add to Bag" on the first page shows that no second step follows: the fries in the bag already
  // count as the free item.
  expect(screen.getByText('Add to Bag')).toBeOnTheScreen();
  // The dish that is left is the one to pay for, so it mustn't be shown as free.
  expect(screen.queryByText(/FREE/)).toBeNull();
});

/**
 * `entry('a', 'b')` gives `{ menuIds: [{ menuId: 'a' }, { menuId: 'b' }] }`, which is one group of
 * dishes to pick from.
 */
const entry = (...ids: string[]) => ({ menuIds: ids.map((menuId) => ({ menuId })) });

test('with one of two dishes to buy in the bag, the other one is asked for before the free item', async () => {
  // Both dishes are in one group and `buyCount` is 2. With `hearth-classic` in the bag, one
  // purchase and the free salad remain, which makes two steps.
  const buyIds = [entry('hearth-classic', 'whole-smokehouse')];
  const applicability = { price: 0, buyCount: 2, getCount: 1, buyIds, getIds: [entry('side-salad')] };
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'get-free' },
    {
      ...MEMBER,
      before: ({ offers }) => offers.change('MERVOS', 'alex@example.com', 'get-free', { applicability }),
      arrange: (app) => app.add('hearth-classic'),
    },
  );
  await app.press('Redeem online');
  // The first page must sell the second dish. If the salad came first, its price would read as
  // free.
  expect(screen.queryByText(/FREE/)).toBeNull();
  await pressLater(app, 'Next');
  await pressLater(app, 'Add to Bag');

  // The discount is the price of the side salad, and the two bought dishes get none.
  expect((await act(() => priceBag(app))).data?.discounts).toMatchObject([{ amount: 2.99 }]);
});

test('two free items can be twice the same, and have a step each', async () => {
  // The purchase is already in the bag, so both steps are for free items. Both draw on the same
  // group, and the first choice mustn't remove the shortcake from the second step.
  const buyIds = [entry('whole-smokehouse')];
  const getIds = [entry('side-salad', 'berry-shortcake')];
  const applicability = { price: 0, buyCount: 1, getCount: 2, buyIds, getIds };
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'get-two' },
    {
      ...MEMBER,
      before: ({ offers }) => offers.change('MERVOS', 'alex@example.com', 'get-two', { applicability }),
      arrange: (app) => app.add('whole-smokehouse'),
    },
  );
  await app.press('Redeem online');
  for (const control of ['Berry Shortcake', 'Next', 'Berry Shortcake', 'Add to Bag']) await pressLater(app, control);

  // The two equal choices are merged into one line with quantity 2, next to the sandwich that was
  // there before.
  expect(app.lines()).toEqual(['101: 1 whole-smokehouse', '201: 2 berry-shortcake']);
  // Both are free: 2 × 3.29 = 6.58.
  expect((await act(() => priceBag(app))).data?.discounts).toMatchObject([{ amount: 6.58 }]);
});

// Each row has a side salad in the bag from the start, so `units` is 1 plus the items chosen in
// the deal: 1 + 2, 1 + 3 and 1 + 2. `missing` names a dish that the last step mustn't offer. The
// savings are one sandwich at 4.99 or two cookies at 1.79 each.
test.each([
  {
    name: 'nothing is free that costs more than the bought dish',
    applicability: {
      buyIds: [entry('hearth-classic', 'tall-order')],
      getIds: [entry('hearth-classic', 'tall-order')],
      getRestrictions: { getItemValueIsLessThanBuyItemValue: true },
    },
    steps: 2,
    missing: 'Tall Order',
    units: 3,
    saving: 4.99,
  },
  {
    name: 'the cookie that must be bought, too, can cost less than the free sandwich',
    applicability: {
      buyIds: [entry('hearth-classic'), entry('brown-butter-cookie')],
      buyCount: 2,
      getIds: [entry('hearth-classic')],
      getRestrictions: { getItemValueIsLessThanBuyItemValue: true },
    },
    steps: 3,
    missing: 'Side Salad',
    units: 4,
    saving: 4.99,
  },
  {
    name: 'with any purchase, two free cookies are asked for',
    applicability: { buyIds: [], getIds: [entry('brown-butter-cookie')], getCount: 2 },
    steps: 2,
    missing: 'Side Salad',
    units: 3,
    saving: 3.58,
  },
])('$name', async ({ applicability, steps, missing, units, saving }) => {
  // The free price is shared by all rows. The row is spread after it and could override it.
  const deal = { applicability: { price: 0, ...applicability } };
  const app = await openScreen(
    'DEAL_DETAILS',
    { id: 'get-free' },
    {
      ...MEMBER,
      before: ({ offers }) => offers.change('MERVOS', 'alex@example.com', 'get-free', deal),
      arrange: (app) => app.add('side-salad'),
    },
  );
  await app.press('Redeem online');
  for (let step = 1; step < steps; step++) await pressLater(app, 'Next');
  // This looks at the last step, where the free item is chosen. The name must be the whole text of
  // an element, as on a card; a longer line that merely contains it doesn't count.
  expect(screen.queryByText(missing)).toBeNull();
  await pressLater(app, 'Add to Bag');

  expect(app.read(app.select.bag.badgeCount)).toBe(units);
  expect(app.read(app.select.bag.isDealFulfilled)).toBe(true);
  expect((await act(() => priceBag(app))).data?.discounts).toMatchObject([{ amount: saving }]);
});

// The path is first step, second step in large, third step with a shortcake, back to the second
// and on to the third again. Going back discards the third step's choice but not the second's.
test('a step keeps its size over Back, and a step that is reached again starts afresh', async () => {
  const app = await openScreen('REDEEM_DEAL', { id: 'get-two' }, { signedIn: true, restaurant: true });
  await pressLater(app, 'Next');
  await app.press('Large');
  await pressLater(app, 'Next');
  await app.press('Berry Shortcake');
  await pressLater(app, 'Back');
  await pressLater(app, 'Next');

  await pressLater(app, 'Add to Bag');

  const ids = app.read(app.select.bag.items).map(({ productId }) => productId);
  // The large shake was kept from the second step. The medium one is the third step's preselected
  // item, which has replaced the shortcake. The ids are sorted, so the order of the bag's lines
  // doesn't matter.
  expect(ids.sort()).toEqual(['dark-chocolate-shake-large', 'dark-chocolate-shake-medium', 'whole-smokehouse']);
});

// In both rows the modifiers are changed before the last press, which switches the size. The size
// is a different product, so the changes have to be carried over to it. The second row uses a
// pattern because other modifiers may be listed before the sauce.
test.each([
  {
    brand: 'Mervos',
    id: 'get-amount-off',
    presses: ['Next', 'MODIFY', 'Whipped Cream', 'Save', 'Large'],
    kept: 'Modifications: Remove Whipped Cream',
  },
  {
    brand: 'ZAQ',
    id: 'amount-off',
    presses: ['Bone-In Wings (15)', 'Choose Sauce', 'Honey Ember', 'buttonOK', 'Bone-In Wings (10)'],
    kept: /Modifications: .*Honey Ember/,
  },
] as const)(
  'in another size, the $brand deal keeps what the customer has changed',
  async ({ brand, id, presses, kept }) => {
    const app = await openScreen('REDEEM_DEAL', { id }, { brand, signedIn: true, restaurant: true });
    for (const control of presses) await pressLater(app, control);
    expect(screen.getByText(kept)).toBeOnTheScreen();
  },
);

test.each([
  { brand: 'Mervos', prices: 'was $6.28, now $4.29' },
  { brand: 'ZAQ', prices: 'was $12.49, now $9.50' },
] as const)('at $brand, both prices of a burger without pickles include its bacon', async ({ brand, prices }) => {
  // The prices are read from the accessibility label, which exists just while a regular price is
  // struck through. Calories follow the prices in that label, hence the inexact match.
  const app = await openScreen('REDEEM_DEAL', { id: 'set-price' }, { brand, signedIn: true, restaurant: true });
  for (const control of ['MODIFY', 'Pickles', 'Increase amount of Bacon', 'Save']) await pressLater(app, control);
  expect(screen.getByLabelText(prices, { exact: false })).toBeOnTheScreen();
});

// The flag's variable names the menu as target, so the final route shows that the experiment was
// consulted: without it, other tests in this file end at the bag.
test('a suggested deal joins the bag after its items, and the experiment decides where that leads', async () => {
  const app = await openScreen(
    'REDEEM_DEAL',
    { id: 'get-free', isAutosuggest: true },
    {
      signedIn: true,
      restaurant: true,
      before: ({ flags }) =>
        flags.setExperiments({
          redirect_after_add_to_bag_flag: { enabled: true, variables: { redirect_target: 'menu' } },
        }),
    },
  );
  await pressLater(app, 'Next');
  await pressLater(app, 'Add to Bag');

  // The single discount and the two lines belong together: a deal applied without its items, or
  // items without their deal, would fail one of the two checks.
  expect(app.read(app.select.bag.appliedDiscounts)).toMatchObject([{ id: 'get-free' }]);
  expect(app.lines()).toHaveLength(2);
  expect(app.currentRoute()?.name).toBe('MENU');
});

test("ZAQ's wings reach the bag only with a sauce, so that they can be priced", async () => {
  const app = await openScreen('REDEEM_DEAL', { id: 'amount-off' }, { brand: 'ZAQ', signedIn: true, restaurant: true });
  await app.press('Bone-In Wings (15)');
  // The wings are already selected at this point. Just the sauce is missing, so the primary button
  // doesn't offer the bag yet.
  expect(screen.getByText('Selections: Bone-In Wings (15)')).toBeOnTheScreen();
  expect(screen.queryByText('Add to Bag')).toBeNull();

  await app.press('Choose Sauce');
  await app.press('Honey Ember');
  await app.press('buttonOK');
  await app.press('Add to Bag');

  // The sauce is nested somewhere inside the priced item, so the test searches the serialized
  // items instead of relying on their structure.
  expect(JSON.stringify((await act(() => priceBag(app))).data?.items)).toContain('honey-ember');
});

test("a deal on ZAQ's wings offers none while all sauces are sold out", async () => {
  await openScreen(
    'REDEEM_DEAL',
    { id: 'amount-off' },
    {
      brand: 'ZAQ',
      signedIn: true,
      restaurant: true,
      // The first modifier group of the wings is taken as the sauces, and each product in it is
      // made unavailable.
      before({ catalog }) {
        const [sauces] = catalog.menuOf('ZAQ').products['bone-in-wings-6']?.modifiers ?? [];
        for (const { modifierProductId } of sauces?.modifierItems ?? []) {
          // "No Sauce" would never run out.
          catalog.changeProduct(modifierProductId, { isAvailable: false, withoutAnything: false });
        }
      },
    },
  );
  // There is no sauce to ask for, so the button keeps its usual text but is disabled. The lookup
  // by role finds the button itself, whose state the text alone wouldn't show.
  expect(screen.queryByText('Choose Sauce')).toBeNull();
  expect(screen.getByRole('button', { name: 'Add to Bag' })).toBeDisabled();
});

test('Nobix walks three steps, goes back by its header, and gets the free item', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'three-steps' }, { ...MEMBER, brand: 'Nobix' });
  await app.press('Redeem Reward');
  await pressLater(app, 'Next');
  await pressLater(app, 'Back');
  // The heading proves that the header's button led to the previous step and didn't close the
  // deal. From here, two more presses on "Next" are needed to reach the third step.
  expect(screen.getByText('Select Your First Item')).toBeOnTheScreen();
  await pressLater(app, 'Next');
  await pressLater(app, 'Next');

  await pressLater(app, 'Add to Bag');

  expect(app.lines()).toHaveLength(3);
  // Exactly one discount is expected, although three items were added.
  expect((await act(() => priceBag(app))).data?.discounts).toMatchObject([{ amount: 3.19 }]);
});

test('a sign-out closes a half-chosen deal, whose items would now cost their full price', async () => {
  const app = await openScreen('DEAL_DETAILS', { id: 'pair' }, MEMBER);
  await app.press('Redeem online');
  // Without this check, the test would also pass if the deal had never opened.
  expect(app.currentRoute()?.name).toBe('REDEEM_DEAL');

  await act(async () => app.dispatch(app.core.logoutSuccess()));
  await app.idle();
  // With the tabs as the sole root route, no page is left above them.
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

test('a half-chosen deal closes if it was used on another device, even with a promo code in the bag', async () => {
  // The promo code gives the bag a discount of its own, which mustn't be mistaken for the deal
  // that is open.
  const arrange = (app: App) => applyPromoCode(app, 'SAVE10');
  const app = await openScreen(
    'REDEEM_DEAL',
    { id: 'amount-off' },
    { brand: 'ZAQ', signedIn: true, restaurant: true, arrange },
  );
  expect(screen.getByText('$3 Off Wings')).toBeOnTheScreen();

  // An empty list stands for the use elsewhere. The app learns of it from the next load of the
  // rewards, and `forceRefetch` makes that load happen despite the cached result.
  app.sandbox.offers.set('ZAQ', 'alex@example.com', []);
  await act(() => app.dispatch(app.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true })));
  await app.idle();
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: if a half-chosen deal ends, the bag behind it still shows the message',
  async (brand) => {
    const arrange = ({ add }: App) => add(BURGER[brand]);
    // The bag is opened first and the deal on top of it, so the bag is what appears when the deal
    // closes.
    const app = await openScreen('BAG_SCREEN', undefined, { brand, signedIn: true, restaurant: true, arrange });
    await app.open('REDEEM_DEAL', { id: 'set-price' });

    // Unlike in the previous test, the offer is still in the account, but its end has passed.
    const ended = { endDateTime: '2026-06-09T12:00:00Z' };
    app.sandbox.offers.change(SANDBOX_BRAND_IDS[brand], 'alex@example.com', 'set-price', ended);
    await act(() => app.dispatch(app.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true })));
    await app.idle();
    expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
    // The message has to outlive the closed page and show on the bag.
    expect(screen.getByText(/has ended or was already used/)).toBeOnTheScreen();
  },
);

/** Alex redeems a reward on these burgers, with one part sold out. */
const openNobixReward = (burgers: string[], soldOut: string) =>
  openScreen(
    'REDEEM_DEAL',
    { id: 'set-price' },
    {
      brand: 'Nobix',
      signedIn: true,
      restaurant: true,
      // The reward is limited to the given burgers, one of them for $3, and the ingredient is sold
      // out before the screen opens.
      before({ catalog, offers }) {
        const eligibleIds = burgers.map((menuId) => ({ menuId }));
        offers.change('NOBIX', 'alex@example.com', 'set-price', {
          applicability: { price: 3, buyCount: 1, maxRecurrence: 1, eligibleIds },
        });
        catalog.setUnavailable(soldOut);
      },
    },
  );

test('a Nobix reward offers no burger whose onions have run out', async () => {
  await openNobixReward(['garage-burger', 'cruiser-burger'], 'with-onions');
  // Onions have no replacement on this burger, so its whole tile is unavailable. The other burger
  // must stay available, which shows that the shortage is judged for each dish.
  expect(screen.getByTestId('Garage Burger - unavailable')).toBeOnTheScreen();
  expect(screen.queryByTestId('Cruiser Burger - unavailable')).toBeNull();
});

test('a Nobix reward waits for another bun where the usual one has run out', async () => {
  const app = await openNobixReward(['garage-burger', 'cruiser-burger'], 'with-toasted-bun');
  await app.press('Garage Burger');
  // A sold-out bun can be replaced, so the burger can still be chosen. Until that is done, the
  // button names the missing choice.
  expect(screen.getByTestId('Reward item - Add to Bag')).toHaveTextContent('Choose Pick a Bun');

  // Saving on the customize page calls `onApply`, which passes the new bun to the flow. The choice
  // is then complete and the button offers the bag again.
  for (const name of ['Reward item - Customize', 'container - Pretzel Bun', 'PDP Save']) await app.press(name);
  expect(screen.getByTestId('Reward item - Add to Bag')).toHaveTextContent('Add to Bag');
});
