/*
 * Checks the bundle page of the ZAQ brand as a customer would use it: toppings, sauces, sold-out
 * items and prices. Each test starts with `openBundle`, presses elements by their test ids, and
 * then checks the screen, the line in the bag or the price fetched for the bag. Changes to the
 * catalog go in through the `before` callback, while `sellOut` changes the stock when the page is
 * already open.
 */
import type { ChildSlot } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { sellOut } from '../../../../testing/checkout';
import { aSelection } from '../../../../testing/menuBuilders';
import { openScreen } from '../../../../testing/openScreen';
import { fetchBagPrice, mainButton, modifiersOf } from '../../../../testing/productPage';
import type { startApp } from '../../../../testing/startApp';

/**
 * Derived from the parameter of `startApp`, so the callbacks here keep the right type if its
 * options change.
 */
type Arrange = NonNullable<NonNullable<Parameters<typeof startApp>[0]>['before']>;

/**
 * Must match the test id that the app gives to a row. For example, `Bacon` becomes
 * `Bacon-modifierProductContainer`.
 */
const row = (name: string) => `${name}-modifierProductContainer`;

async function openBundle(params?: object, before?: Arrange) {
  const app = await openScreen('MENU', undefined, { brand: 'ZAQ', restaurant: true, before });
  // `params` is spread after the default `id`, so a test can open another bundle by passing its
  // own `id`.
  await app.open('COMBO_PRODUCT_DETAILS', { id: 'kickoff-bundle', ...params });
  return app;
}

test('sides and drinks that are sold as extras of a burger are not offered as its toppings in a bundle', async () => {
  const app = await openBundle();
  await app.press('Burger - modifyButton');
  expect(screen.getByTestId(row('Bacon'))).toBeOnTheScreen();
  expect(screen.queryByTestId(row('Sideline Fries'))).toBeNull();
  await app.press('buttonCancel');

  // The customer chose the fries on the burger's own page, and then made the burger a meal.
  await app.open('COMBO_PRODUCT_DETAILS', {
    id: 'kickoff-bundle',
    selectedModifiers: aSelection('sides', 'sideline-fries-regular'),
  });
  // Fries that were already chosen do get a row, so that the customer can remove them. Corn was
  // not chosen and stays hidden. Pressing the fries row takes them off, which is why only the
  // burger's own toppings reach the bag.
  await app.press('Burger - modifyButton');
  expect(screen.queryByTestId(row('Charred Corn'))).toBeNull();
  await app.press(row('Sideline Fries'));
  await app.press('buttonOK');
  await app.press('PDP Add to Bag - $ ');
  const ownToppings = ['with-cheddar', 'with-double-beef', 'with-pickles', 'with-potato-bun'];
  expect(modifiersOf(app.read(app.select.bag.items)[0]?.childItems?.[0])).toEqual(ownToppings);
});

test('one of the two relishes that come with a burger can be replaced in its bundle', async () => {
  const app = await openBundle({ id: 'extra-point-bundle' });
  for (const name of ['Burger - modifyButton', row('Lettuce'), 'buttonOK']) await app.press(name);
  // The test id is read from the button itself, so this press doesn't depend on the text that the
  // button shows.
  await app.press(mainButton().props.testID);

  const [burger] = app.read(app.select.bag.items)[0]?.childItems ?? [];
  // Only the relish group is compared, because the burger's other groups would add their own
  // toppings to the list. Lettuce takes the place of one relish, and the other one stays.
  const relishes = burger?.modifierGroups?.filter(({ productId }) => productId === 'two-relishes');
  expect(modifiersOf({ modifierGroups: relishes })).toEqual(['with-grilled-onions', 'with-lettuce']);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

const wings: ChildSlot = {
  displayName: 'Wings',
  isEntree: true,
  defaultProductId: 'bone-in-wings-6',
  products: [{ id: 'bone-in-wings-6', price: 9.99, isSelectedByDefault: true }],
};

const sellWithWings: Arrange = ({ catalog }) => {
  // The skipped first entry is the bundle's own first slot. Wings take its position, so the tests
  // below find them at `childItems[0]`, and the other slots keep their positions.
  const [, ...others] = catalog.menuOf('ZAQ').products['kickoff-bundle']?.childProducts ?? [];
  catalog.changeProduct('kickoff-bundle', { childProducts: [wings, ...others] });
};

test('a bundle with wings asks for a sauce, and lists each sauce once', async () => {
  const app = await openBundle({}, sellWithWings);
  await app.open('MENU', undefined);
  await app.press('Category Bundles Container');
  // The menu has no quick add button for this bundle while a sauce is still needed. The customer
  // has to go through the bundle page.
  expect(screen.queryByLabelText('Add to Bag, Kickoff Bundle')).toBeNull();

  await app.press('Modify, Kickoff Bundle');
  expect(mainButton()).toHaveTextContent('Choose Sauce');

  // While a choice is missing, the main button opens the list of sauces instead of adding the
  // bundle to the bag.
  await app.press(mainButton().props.testID);
  await app.press(row('Honey Ember'));
  await app.press('buttonOK');
  expect(mainButton()).toHaveTextContent('Add to Bag');
  await app.press('Wings - modifyButton');
  expect(screen.getAllByTestId(row('Honey Ember'))).toHaveLength(1);
  await app.press('buttonCancel');
  await app.press(mainButton().props.testID);

  expect(modifiersOf(app.read(app.select.bag.items)[0]?.childItems?.[0])).toContain('honey-ember-RG');
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('after removing a sauce on the side in a bundle, the next sauce can come on the wings', async () => {
  const app = await openBundle({ selectedModifiers: aSelection('sauce', 'honey-ember-OS') }, sellWithWings);
  // Each inner list is one visit to the modify screen, confirmed with OK. The second visit
  // therefore starts from the choices that the first one saved.
  for (const names of [
    ['No Sauce', 'Honey Ember'],
    ['Backyard BBQ', 'No Sauce'],
  ]) {
    await app.press('Wings - modifyButton');
    for (const name of names) await app.press(row(name));
    await app.press('buttonOK');
  }
  await app.press(mainButton().props.testID);
  // The sauce at the start has an id ending in `-OS`, and the new one must end in `-RG`. This
  // shows that the earlier form is not carried over to the next sauce.
  expect(modifiersOf(app.read(app.select.bag.items)[0]?.childItems?.[0])).toEqual(['backyard-bbq-RG', 'with-ranch']);
});

test('if all sauces have run out, wings are sold out in every size, and so is their bundle on every page', async () => {
  const app = await openBundle({}, (sandbox) => {
    // This has to come first, because the stock changes below are meant for a bundle that already
    // contains wings.
    sellWithWings(sandbox);
    const { products } = sandbox.catalog.menuOf('ZAQ');
    for (const { modifierProductId } of products['bone-in-wings-6']?.modifiers?.[0]?.modifierItems ?? []) {
      // "No Sauce" would never run out.
      sandbox.catalog.changeProduct(modifierProductId, { isAvailable: false, withoutAnything: false });
    }
  });
  expect(mainButton()).toHaveTextContent('Select a different location');
  await app.press(mainButton().props.testID);
  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'bone-in-wings-6' });
  expect(mainButton()).toHaveTextContent('Select a different location');

  await app.open('MENU', undefined);
  await app.press('Category Bundles Container');
  expect(screen.getByTestId('Kickoff Bundle - unavailable')).toBeOnTheScreen();

  // The bundle is put into the bag directly, because its page no longer offers a way to add it.
  await act(() => app.add('kickoff-bundle'));
  await app.open('BAG_SCREEN', undefined);
  expect(screen.queryByTestId('Kickoff Bundle - modify')).toBeNull();
  expect(screen.getByText(/Remove this item to checkout/)).toBeOnTheScreen();
});

test.each([
  ['a topping that can be left off', 'with-pickles', 'Add to Bag'],
  ['the filling', 'with-double-beef', 'Select a different location'],
  ['the burger', 'rookie-burger', 'Select a different location'],
])('%s has sold out, and the bundle’s button says what to do', async (_, soldOut, text) => {
  const app = await openBundle({}, ({ catalog }) => catalog.setUnavailable(soldOut));
  expect(mainButton()).toHaveTextContent(text);
  // The other two cases end here, because their button leads to other restaurants and nothing can
  // be added to the bag.
  if (text !== 'Add to Bag') return;

  await app.press(mainButton().props.testID);
  await app.open('BAG_SCREEN', undefined);
  expect(screen.getByTestId('CheckoutButton')).toBeEnabled();
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('a topping that sells out after it was chosen for a bundle is no longer charged', async () => {
  const app = await openBundle();
  await app.press('Burger - modifyButton');
  await app.press(row('Bacon'));
  await app.press('buttonOK');
  expect(screen.getByText(/^\$16\.97/)).toBeOnTheScreen();

  // The page stays open while the bacon sells out. The total must fall by the bacon's 1.50, from
  // 16.97 to 15.47, without any press by the customer.
  await act(async () => sellOut(app, 'with-bacon'));
  expect(screen.getByText(/^\$15\.47/)).toBeOnTheScreen();
  expect(screen.getByText(/^\+ \$10\.99/)).toBeOnTheScreen();
  await app.press(mainButton().props.testID);
  // The price fetched for the bag must agree with the one on the page, so the bacon must not be
  // charged there either.
  expect(await fetchBagPrice(app)).toBe(15.47);
});

test('a bundle whose default side has sold out can be ordered after the customer has chosen another side', async () => {
  const app = await openBundle({}, ({ catalog }) => catalog.setUnavailable('sideline-fries-regular'));
  expect(screen.getByText('Please select a different side')).toBeOnTheScreen();
  // The bundle itself can still be made, so the button is disabled and doesn't offer other
  // restaurants. Replacing the side is enough to enable it.
  expect(mainButton()).toBeDisabled();

  await app.press('replaceButton - Side');
  await app.press('Potato Puffs-modifierProductContainer');
  expect(mainButton()).toBeEnabled();
});
