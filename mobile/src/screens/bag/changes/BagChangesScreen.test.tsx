/*
 * Drives the page of bag changes through the whole app: each test fills a bag, alters the menu or
 * names rejected products, and then presses buttons as a customer would. Most paths start at the
 * bag's checkout button, while some open the page directly with ids in its route params. The
 * results are read from the route, the store, the screen and the record of pricings. The order
 * matters: products go into the bag before they sell out, because the page is about lines that
 * were fine when they were added.
 */
import type { ModifierGroup } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { BURGER, confirmAddress, sellOut } from '../../../../testing/checkout';
import { aChoice, aGroup, aModifier, aSelection } from '../../../../testing/menuBuilders';
import { openBag } from '../../../../testing/openBag';
import { modifiersOf } from '../../../../testing/productPage';
import type { App } from '../../../../testing/startApp';
import { withModifier } from '../../../../testing/withModifier';
import { BRAND_IDS } from '../../../config/brandIds';

/**
 * Matches only the beginning, because the button's test id ends in its blocked state, as in
 * `Proceed to Checkout - true`.
 */
const proceedButton = () => screen.getByTestId(/^Proceed to Checkout/);

test('a sold-out topping can be modified with its quantity, and closing shows it as sold out in the bag', async () => {
  const bag = await openBag({}, (app) =>
    app.add(BURGER.Mervos, { quantity: 3, ...withModifier(app, BURGER.Mervos, 'with-bacon') }),
  );
  bag.sandbox.catalog.setUnavailable('with-bacon');
  await bag.press('CheckoutButton');
  // The line is neither removed nor corrected and has no new price, so the page blocks checkout.
  expect(proceedButton()).toBeDisabled();

  // The quantity must travel with the line, or saving the product page could turn three burgers
  // into one.
  await bag.press('Modify');
  expect(bag.currentRoute()).toMatchObject({ name: 'PRODUCT_SINGLE_MODIFY', params: { quantity: 3 } });

  // Going back only leaves the product page. The changes page below it is still open and has to be
  // closed separately.
  await bag.goBack();
  await bag.press(/^close$/i);
  expect(bag.rootRoutes()).toEqual(['APP_TABS']);
  expect(screen.getByText('You have 1 unavailable item in your bag.')).toBeOnTheScreen();
});

test('an iPhone lets no swipe lead back to a checkout that cannot price the bag', async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'ios');
  // A function, because the handlers must be looked up again after each navigation. The last one
  // in the tree is taken as that of the topmost screen.
  const canBeSwipedAway = () => screen.UNSAFE_getAllByType(PanGestureHandler).at(-1)?.props.enabled;
  const bag = await openBag({}, (app) => app.add(BURGER.Mervos, withModifier(app, BURGER.Mervos, 'with-bacon')));
  bag.sandbox.catalog.setUnavailable('with-bacon');
  await bag.press('CheckoutButton');
  // A swipe would bypass the page's own `close`, which marks sold-out products, removes marked
  // lines and opens the bag.
  expect(canBeSwipedAway()).toBe(false);

  await bag.press('Modify');
  expect(canBeSwipedAway()).toBe(true);
  // Puts the real platform value back, so that the tests after this one don't run as iOS.
  platform.restore();
});

test('a changed price shows both amounts, and proceeding prices the bag again', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  bag.sandbox.catalog.setPrice(BURGER.ZAQ, 11.5);
  await bag.press('CheckoutButton');
  // The text of both amounts is joined without a space: the former 10.99 comes first, then 11.5
  // formatted with two decimals.
  expect(screen.getByLabelText('Rookie Burger')).toHaveTextContent(/\$10\.99\$11\.50/);

  // Nothing has been corrected here. A new price alone doesn't block the button, since proceeding
  // accepts it.
  await bag.press('Proceed to Checkout');

  expect(bag.rootRoutes()).toEqual(['APP_TABS', 'CHECKOUT_STACK']);
  // The second entry shows that proceeding cleared the old pricing response. Otherwise checkout
  // would go on with the one that reported the change.
  expect(bag.pricings()).toEqual([400, 200]);
});

test('after a changed price, ZAQ’s checkout still names the time of a delivery as soon as possible', async () => {
  const bag = await openBag({ brand: 'ZAQ' }, async (app) => {
    await confirmAddress(app);
    app.add(BURGER.ZAQ);
  });
  bag.sandbox.catalog.setPrice(BURGER.ZAQ, 11.5);
  await bag.press('CheckoutButton');
  await bag.press('Proceed to Checkout');

  // The pattern insists on a time after ASAP. That time depends on `showAsapTime`, a route param
  // that survives only because the page navigates to checkout with `merge`.
  expect(screen.getByRole('combobox', { name: /Delivery Time/ })).toHaveTextContent(/^ASAP \d+:\d+ PM$/);
});

test('Nobix drops an add-on at one press, and “Remove All” then leaves that dish in the bag', async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => {
    app.add(BURGER.Nobix, { quantity: 2, ...withModifier(app, BURGER.Nobix, 'add-bacon') });
    app.add('fudge-sundae');
  });
  bag.sandbox.catalog.setUnavailable('add-bacon');
  bag.sandbox.catalog.setUnavailable('fudge-sundae');
  await bag.press('CheckoutButton');

  // Removing the burger and adding it back first proves that an undone removal doesn't get in the
  // way of dropping the add-on.
  await bag.press('Cruiser Burger-remove');
  await bag.press('Add This Item Back to Your Bag');
  await bag.press('Remove Add-Ons');
  expect(screen.getByText('Add-Ons Removed')).toBeOnTheScreen();
  // Only the bacon goes: the line keeps its quantity of 2 and ends up with no modifier group at
  // all.
  expect(bag.read(bag.select.bag.items)[0]).toMatchObject({ quantity: 2, modifierGroups: [] });
  // The sundae is still sold out and unmarked, so solving the burger alone isn't enough.
  expect(proceedButton()).toBeDisabled();

  // The burger's row is still listed, but as a solved one, so this marks just the sundae.
  await bag.press('Remove All');
  await bag.press('Proceed to Checkout');
  expect(bag.route()).toBe('CHECKOUT');
  expect(bag.lines()).toEqual([`101: 2 ${BURGER.Nobix}`]);
  expect(bag.pricings()).toEqual([400, 200]);
});

test("Nobix: without a dish, the ketchup alone can't be ordered", async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => {
    app.add('fudge-sundae');
    app.add('ketchup-packet');
  });
  bag.sandbox.catalog.setUnavailable('fudge-sundae');
  await bag.press('CheckoutButton');
  await bag.press('Remove All');
  await bag.press('Proceed to Checkout');
  // With only ketchup left, `proceed` turns to the bag before it clears the pricing response,
  // hence the single entry in the pricings below.
  expect(bag.route()).toBe('BAG_SCREEN');
  expect(bag.lines()).toEqual(['201: 1 ketchup-packet']);
  expect(bag.pricings()).toEqual([400]);
});

test('Nobix asks for another bun where the chosen one has sold out, and drops none that a burger needs', async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => app.add('garage-burger'));
  const [line] = bag.read(bag.select.bag.items);
  const groups = bag.read(bag.select.menu.products)['garage-burger']?.modifiers ?? [];
  // A group without a minimum counts as optional, so this finds the first group from which
  // something must be chosen.
  const bun = groups.find(({ minQuantity = 0 }) => minQuantity > 0);
  // In a line, the `productId` of a modifier group holds the menu's `productGroupId`, which is how
  // the two are matched.
  const chosen = line?.modifierGroups?.find(({ productId }) => productId === bun?.productGroupId)?.modifiers?.[0];
  bag.sandbox.catalog.setUnavailable(chosen?.productId ?? '');
  await bag.press('CheckoutButton');

  // Dropping the bun would leave a required group empty, so the button must lead to the product
  // page instead.
  expect(screen.queryByText('Remove Add-Ons')).toBeNull();
  await bag.press('Garage Burger - modify');
  expect(bag.currentRoute()).toMatchObject({ name: 'PRODUCT_SINGLE_MODIFY' });
});

// The minimum of the nested group decides the outcome. With 0, the bacon can do without its
// ketchup and stays. With 1, bacon and ketchup are both rejected, and nothing is left.
test.each([
  ['what was chosen for an add-on, and keeps the add-on', 0, ['ketchup-packet'], ['add-bacon']],
  ['an add-on together with the choice that it needs', 1, ['add-bacon', 'ketchup-packet'], []],
])('Nobix drops %s', async (_, minQuantity, unavailableItemsIds, left) => {
  const ketchup = { modifierProductId: 'ketchup-packet', price: 0, maxQuantity: 1 };
  const modifiers = [{ productGroupId: 'on-top', minQuantity, modifierItems: [ketchup] }];
  const before = ({ catalog }: App['sandbox']) => catalog.changeProduct('add-bacon', { modifiers });
  const bag = await openBag({ brand: 'Nobix', before }, (app) => {
    const fields = withModifier(app, BURGER.Nobix, 'add-bacon');
    const [bacon] = fields.modifierGroups?.[0]?.modifiers ?? [];
    // Puts the ketchup inside the bacon, one level deeper than the burger's own modifiers.
    if (bacon) bacon.modifierGroups = aSelection('on-top', 'ketchup-packet');
    app.add(BURGER.Nobix, fields);
  });
  await bag.open('BAG_CHANGES', { unavailableItemsIds });

  await bag.press('Remove Add-Ons');
  expect(proceedButton()).toBeEnabled();
  expect(modifiersOf(bag.read(bag.select.bag.items)[0])).toEqual(left);
});

test('closing marks neither a product that is only outside its hours nor one that the menu lacks', async () => {
  const croissant = 'early-bird-croissant';
  const bag = await openBag({}, (app) => {
    const breakfast = app
      .read(app.select.menu.categories)
      .find(({ categoryName }) => categoryName === 'Morning Croissants');
    app.add(croissant, { categoryValidity: breakfast?.validityIntervals });
  });
  const products = () => bag.read(bag.select.menu.products);

  await bag.press('CheckoutButton');
  expect(screen.getByText(/only available during a specific period/)).toBeOnTheScreen();
  await bag.press(/^close$/i);
  // This time the page isn't opened for the reason `hours`, so closing does mark products. The
  // croissant and the unknown id must still be left alone, while the burger is marked although it
  // isn't in the bag.
  await bag.open('BAG_CHANGES', { unavailableItemsIds: [croissant, 'no-such-dish', BURGER.Mervos] });
  await bag.press(/^close$/i);

  expect(products()[croissant]?.isAvailable).toBe(true);
  // Marking must not create a menu entry for an id that the menu doesn't have.
  expect(products()['no-such-dish']).toBeUndefined();
  expect(products()[BURGER.Mervos]?.isAvailable).toBe(false);
});

test('if the back end rejects a dish with its meat and bread, only the dish is marked as sold out', async () => {
  const refused = ['woodland-melt', 'with-roast-beef', 'with-rye'];
  const bag = await openBag({}, (app) => {
    app.add('woodland-melt');
    app.add(BURGER.Mervos);
  });
  await bag.open('BAG_CHANGES', { unavailableItemsIds: refused });
  expect(screen.queryByTestId('Hearth Classic - unavailable')).toBeNull();

  await bag.press(/^close$/i);
  const products = bag.read(bag.select.menu.products);
  // The results follow the order of `refused`: the dish is sold out, its meat and bread stay
  // available for other dishes.
  expect(refused.map((id) => products[id]?.isAvailable)).toEqual([false, true, true]);
});

// The dish itself sells out in one run, and in the other a patty that it contains.
test.each(['cruiser-burger', 'with-beef-patty'])(
  'Nobix, %s sells out while a reward is on the burger: with all of them removed, the order goes on',
  async (soldOut) => {
    const bag = await openBag({ brand: 'Nobix', signedIn: true }, async (app) => {
      app.add('fudge-sundae');
      app.add(BURGER.Nobix, { quantity: 2 });
      app.redeem('set-price');
      await app.settled();
    });
    await bag.press('CheckoutButton');
    // Nothing is pressed after this. The app has to leave checkout for the page of changes by
    // itself.
    await act(async () => sellOut(bag, soldOut));
    await bag.idle();
    expect(bag.route()).toBe('BAG_CHANGES');

    await bag.press('Remove All');
    expect(proceedButton()).toBeEnabled();
    await bag.press('Proceed to Checkout');
    expect(bag.route()).toBe('CHECKOUT');
    // Neither the burgers nor the reward may leave a line behind, because that line would block
    // the order again.
    expect(bag.read(bag.select.bag.items).map(({ productId }) => productId)).toEqual(['fudge-sundae']);
  },
);

test.each([
  ['Mervos', 'garden-turkey', 'with-avocado'],
  ['ZAQ', 'title-game-burger', 'with-bacon'],
] as const)(
  '%s: of two dishes, only the one that has the sold-out topping is listed',
  async (brand, other, soldOut) => {
    const bag = await openBag({ brand }, (app) => {
      app.add(BURGER[brand]);
      app.add(other);
    });
    await bag.open('BAG_CHANGES', { unavailableItemsIds: [soldOut] });
    // Makes sure that something is listed, since an empty page would also pass the next check.
    expect(screen.getAllByTestId(/ - unavailable$/).length).toBeGreaterThan(0);
    expect(screen.queryByTestId(/^(Hearth Classic|Rookie Burger) - unavailable$/)).toBeNull();
  },
);

test.each([
  ['Mervos', [/^PDP Choose/, 'Bacon-modifierProductContainer', 'Lettuce-modifierProductContainer', 'Save']],
  ['ZAQ', ['modifierProductContainer - Bacon', 'modifierProductContainer - Lettuce']],
  ['Nobix', ['container - Bacon', 'container - Lettuce']],
] as const)('%s: a dish that has begun to ask for two choices gets them from the bag', async (brand, presses) => {
  const dish = BURGER[brand];
  const bag = await openBag({ brand }, (app) => app.add(dish));
  const modifierItems = ['with-bacon', 'with-lettuce'].map((id) => aModifier(id, { price: 0, maxQuantity: 1 }));
  const modifiers = [aGroup('spreads', modifierItems, { minQuantity: 2, maxQuantity: 2 })];
  // The line was added before this group existed, so it has neither of the two required choices.
  bag.sandbox.catalog.changeProduct(dish, { modifiers });
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('BAG_CHANGES');
  await bag.press(/modify$/i);
  for (const control of [...presses, /^update bag$/i]) await bag.press(control);
  expect(modifiersOf(bag.read(bag.select.bag.items)[0])).toEqual(['with-bacon', 'with-lettuce']);
  // Saving leads back to the page of changes, where the corrected line no longer blocks checkout.
  expect(bag.route()).toBe('BAG_CHANGES');
  await bag.press('Proceed to Checkout');
  expect(bag.route()).toBe('CHECKOUT');
});

// A new side must replace the sold-out one. If no side were sold out, it would replace the first choice.
test.each([
  [
    'Mervos',
    'carvers-plate',
    ['with-baked-beans', 'with-buttered-corn'],
    [/^choose two sides/i, 'Roast Carrots-modifierProductContainer', 'Save'],
    ['with-baked-beans', 'with-roast-carrots'],
  ],
  [
    'ZAQ',
    'tailgate-plate',
    ['with-baked-beans', 'with-corn-on-the-cob'],
    ['modifierProductContainer - Slaw'],
    ['with-baked-beans', 'with-slaw'],
  ],
  [
    'Nobix',
    'blue-plate',
    ['with-baked-beans', 'with-sweet-corn'],
    ['container - Apple Slices'],
    ['with-apple-slices', 'with-baked-beans'],
  ],
  ['Mervos', 'hearth-classic', ['with-bacon'], ['PDP Modify Button', 'Save'], []],
  ['ZAQ', 'rookie-burger', ['with-bacon'], [], []],
] as const)("%s: the page of the %s doesn't block the customer when the last of %j has sold out", async (...visit) => {
  const [brand, dish, choices, presses, left] = visit;
  const bag = await openBag(
    {
      brand,
      // Leaves the dish only the groups that contain the first choice, so no other group can ask
      // for something on the product page. The choices of a row therefore have to belong to one
      // group.
      before({ catalog }) {
        const { modifiers = [] } = catalog.menuOf(BRAND_IDS[brand]).products[dish] ?? {};
        const holdsThem = ({ modifierItems = [] }: ModifierGroup) =>
          modifierItems.some(({ modifierProductId }) => modifierProductId === choices[0]);
        catalog.changeProduct(dish, { modifiers: modifiers.filter(holdsThem) });
      },
    },
    (app) => {
      const [group] = app.read(app.select.product.filledModifiers(dish));
      app.add(dish, { modifierGroups: aSelection(group?.productGroupId ?? '', ...choices) });
    },
  );
  // Only the last choice sells out. Of beans and corn, for example, the corn goes, the carrots
  // take its place and the beans must remain.
  bag.sandbox.catalog.setUnavailable(choices.at(-1) ?? '');
  await bag.press('CheckoutButton');
  await bag.press(/(modify|customize)$/i);
  // Rows without presses save the page as it opens, so the sold-out topping has to be left out
  // without any help from the customer.
  for (const control of [...presses, /^update bag$/i, 'Proceed to Checkout']) await bag.press(control);

  expect(bag.route()).toBe('CHECKOUT');
  expect(modifiersOf(bag.read(bag.select.bag.items)[0])).toEqual(left);
});

test('ZAQ: if the lime in a sauce has sold out, “Update Bag” leaves out the lime, and keeps the sauce', async () => {
  const blend = aChoice('coachs-blend-RG', {
    modifierGroups: [...aSelection('heat', 'with-mild'), ...aSelection('stir-ins', 'with-lime')],
  });
  const bag = await openBag({ brand: 'ZAQ' }, (app) =>
    app.add('riblets-regular', { modifierGroups: aSelection('sauce', blend) }),
  );
  await act(async () => sellOut(bag, 'with-lime'));
  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('BAG_CHANGES');
  for (const control of [/modify$/i, /^update bag$/i, 'Proceed to Checkout']) await bag.press(control);

  expect(bag.route()).toBe('CHECKOUT');
  const [line] = bag.read(bag.select.bag.items);
  expect(modifiersOf(line)).toEqual(['coachs-blend-RG']);
  // The check above covers the sauce itself, this one the choices inside it: the mild heat stays
  // and only the lime is gone.
  expect(modifiersOf(line?.modifierGroups?.[0]?.modifiers?.[0])).toEqual(['with-mild']);
});
