import { phone } from '@corvane/platform/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { eventsNamed, sellOut } from '../../../../testing/checkout';
import { aComboItem, aGroup, aModifier, aSelection } from '../../../../testing/menuBuilders';
import { openScreen } from '../../../../testing/openScreen';
import { fetchBagPrice, modifiersOf } from '../../../../testing/productPage';
import { eventually } from '../../../../testing/showApp';
import type { AppOptions } from '../../../../testing/startApp';

const MAIN_BUTTON = /PDP .+ - \$/;
const mainButton = () => screen.getByTestId(MAIN_BUTTON);
const priceOnButton = () => Number(/\$([\d.]+)/.exec(mainButton().props.testID)?.[1]);
const tile = (name: string) => `container - ${name}`;

async function openPage(id: string, visit: Parameters<typeof openScreen>[2] = {}) {
  const app = await openScreen('MENU', undefined, { brand: 'Nobix', restaurant: true, ...visit });
  const isCombo = app.read(app.select.product.byId(id)).hasChildItems;
  await app.open(isCombo ? 'COMBO_PRODUCT_DETAILS' : 'SINGLE_PRODUCT_DETAILS', { id });

  /** The sheet closes by itself, a moment after the press. */
  const chooserClosed = () => eventually(() => expect(app.currentRoute()?.name).not.toMatch(/^SELECT_/));

  return {
    ...app,
    chooserClosed,
    line: () => app.read(app.select.bag.items)[0],
    async pressAll(...names: (string | RegExp)[]) {
      for (const name of names) await app.press(name);
    },
    async pick(option: string) {
      await app.press(`SelectIntensity ${option}`);
      await chooserClosed();
    },
  };
}

test.each([
  ['shows the price that the dish has for it', 0, /\+ \$0\.50/],
  ['shows no price in a free group', 9, /^[^$]+$/],
])('the sheet for the amount of an ingredient %s', async (_, freeQuantity, hint) => {
  const app = await openPage('crispy-coupe', {
    before({ catalog }) {
      const { modifiers = [] } = catalog.menuOf('NOBIX').products['crispy-coupe'] ?? {};
      catalog.changeProduct('crispy-coupe', { modifiers: modifiers.map((group) => ({ ...group, freeQuantity })) });
    },
  });
  await app.pressAll(tile('Bacon'), 'Bacon, Regular');
  expect(screen.getByTestId('SelectIntensity REGULAR')).toHaveTextContent(hint);
});

test('a burger with a choice from every kind of tile costs what the page says, and keeps its removals after two edits', async () => {
  const app = await openPage('garage-burger');
  expect(screen.getByTestId(tile('Cheese'))).not.toHaveTextContent(/\$/);
  expect(screen.getByTestId(tile('Pretzel Bun'))).toHaveTextContent(/\+\$0\.70/);
  await app.pressAll(tile('Pretzel Bun'), tile('Mustard'), tile('Beef Patty'), tile('Bacon'), tile('Ranch Cup'));
  expect(screen.getByRole('alert', { name: /remove/i })).toBeOnTheScreen();
  await app.pressAll(tile('Crispy Onions'), tile('Corn Chips'), tile('Fried Pickles'), 'Cheese, Regular');
  const amounts = screen.getAllByTestId(/^SelectIntensity .+ - hint$/).map(({ props }) => props.children);
  expect(amounts).toEqual(['', '70 cal', '+ $0.60', '']);
  // Don't await between the presses, because the sheet might close before the second press on a slow machine.
  fireEvent.press(screen.getByTestId('SelectIntensity EASY'));
  fireEvent.press(screen.getByTestId('SelectIntensity EXTRA'));
  await app.chooserClosed();
  const price = priceOnButton();
  await app.press(MAIN_BUTTON);

  const ordered = [
    'add-bacon',
    'extra-cheese',
    'with-beef-patty',
    'with-corn-chips',
    'with-crispy-onions',
    'with-pretzel-bun',
    'with-ranch-cup',
  ];
  expect(app.currentRoute()?.name).toBe('MENU');
  expect(modifiersOf(app.line())).toEqual(ordered);
  expect(await fetchBagPrice(app)).toBe(price);

  for (const _ of ['first edit', 'second edit']) {
    await app.open('PRODUCT_SINGLE_MODIFY', { id: 'garage-burger', lineItemId: 101 });
    await app.press('Update bag');
  }
  expect(modifiersOf(app.line())).toEqual(ordered);
});

test('before a restaurant is chosen, the page lists everything that comes with a burger, but no add-ons', async () => {
  await openPage('garage-burger', { restaurant: undefined });
  const listed = screen.getAllByTestId(/-modifierName$/).map(({ props }) => props.children);
  expect(listed).toEqual(['Toasted Bun', 'Beef Patty', 'Onions', 'Cheese', 'Mustard', 'Garage Sauce']);
});

test('a customer who closes the sheet right after pressing "None" gets no cheese', async () => {
  const app = await openPage('garage-burger');
  await app.press('Cheese, Regular');
  fireEvent.press(screen.getByTestId('SelectIntensity NO'));
  await app.goBack();
  await app.press(MAIN_BUTTON);
  expect(modifiersOf(app.line()).filter((id) => id.includes('cheese'))).toEqual(['no-cheese']);
  expect(eventsNamed('ingredient_selection')).toHaveLength(1);
});

test('when the mayo has run out, it can only be refused', async () => {
  const app = await openPage('cruiser-burger', { before: ({ catalog }) => catalog.setUnavailable('with-mayo') });
  await app.pressAll(tile('Mayo'), tile('Mayo'), MAIN_BUTTON);
  expect(modifiersOf(app.line()).filter((id) => id.includes('mayo'))).toEqual(['no-mayo']);
});

test('a restaurant that marks “No Mayo” as sold out still leaves out the mayo', async () => {
  const app = await openPage('cruiser-burger', { before: ({ catalog }) => catalog.setUnavailable('no-mayo') });
  await app.pressAll(tile('Mayo'), MAIN_BUTTON);
  await act(async () => sellOut(app, 'no-mayo'));
  await app.open('BAG_SCREEN', undefined);
  expect(screen.queryByText(/unavailable/i)).toBeNull();

  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'cruiser-burger', lineItemId: 101 });
  await app.press('Update bag');
  expect(modifiersOf(app.line()).filter((id) => id.includes('mayo'))).toEqual(['no-mayo']);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('an amount that has run out only blocks itself', async () => {
  const app = await openPage('garage-burger', {
    before({ catalog }) {
      for (const id of ['extra-onions', 'add-extra-bacon', 'add-avocado']) catalog.setUnavailable(id);
    },
  });
  const amounts = () => screen.getAllByTestId(/^SelectIntensity \w+$/).map(({ props }) => props.testID.split(' ')[1]);
  expect(screen.queryByText(/unavailable/i)).toBeNull();
  await app.press('Onions, Regular');
  expect(amounts()).toEqual(['EASY', 'REGULAR']);
  await app.pick('EASY');
  await app.pressAll(tile('Bacon'), 'Bacon, Regular');
  expect(amounts()).toEqual(['EASY', 'REGULAR']);
  await app.pick('REGULAR');
  // Without the regular amount, a press asks for another one.
  await app.press(tile('Avocado'));
  await app.pick('EXTRA');
  await app.press(MAIN_BUTTON);
  const chosen = modifiersOf(app.line()).filter((id) => !id.startsWith('with-'));
  expect(chosen).toEqual(['add-bacon', 'add-extra-avocado', 'easy-onions']);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('a burger without mayo isn’t called unavailable if extra mayo runs out, although the menu relates the two', async () => {
  const app = await openPage('cruiser-burger', {
    before: ({ catalog }) => catalog.changeProduct('no-mayo', { relatedProducts: ['easy-mayo', 'extra-mayo'] }),
  });
  await app.pressAll(tile('Mayo'), MAIN_BUTTON);
  await act(async () => sellOut(app, 'extra-mayo'));
  await app.open('BAG_SCREEN', undefined);
  expect(screen.queryByText(/unavailable/i)).toBeNull();

  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'cruiser-burger', lineItemId: 101 });
  await app.pressAll(tile('Bacon'), 'Update bag');
  expect(modifiersOf(app.line())).toEqual(['add-bacon', 'no-mayo', 'with-beef-patty', 'with-toasted-bun']);
});

test('if bacon sells out, chosen bacon can be removed, but not added again', async () => {
  const app = await openPage('cruiser-burger');
  await app.press(tile('Bacon'));
  await act(async () => sellOut(app, 'with-bacon'));
  expect(priceOnButton()).toBe(5.29);
  await app.press(tile('Bacon'));
  expect(screen.getByTestId(tile('Bacon'))).toHaveTextContent(/unavailable/i);
  await app.press(tile('Bacon'));
  await app.press(MAIN_BUTTON);
  expect(modifiersOf(app.line())).not.toContain('add-bacon');
});

test('a burger ordered without mustard stays without it if it is edited while mustard is sold out', async () => {
  const app = await openPage('garage-burger');
  await app.pressAll(tile('Mustard'), MAIN_BUTTON);
  await act(async () => sellOut(app, 'with-mustard'));
  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'garage-burger', lineItemId: 101 });
  await app.pressAll(tile('Bacon'), 'Update bag');

  await act(async () => sellOut(app, 'with-mustard', true));
  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'garage-burger', lineItemId: 101 });
  await app.press('Update bag');
  expect(modifiersOf(app.line())).toContain('add-bacon');
  expect(modifiersOf(app.line())).not.toContain('with-mustard');
});

test('another size keeps a choice that replaces the default, even if the bag line only contains that choice', async () => {
  const flavours = [aModifier('with-lemon', { defaultQuantity: 1 }), aModifier('with-cherry')];
  const oneFlavour = { productGroupId: 'add-a-flavor', minQuantity: 1, maxQuantity: 1, modifierItems: flavours };
  const app = await openPage('zero-cola-small', {
    before({ catalog }) {
      for (const size of ['small', 'large']) catalog.changeProduct(`zero-cola-${size}`, { modifiers: [oneFlavour] });
    },
    arrange: ({ add }) => add('zero-cola-small', { modifierGroups: aSelection('add-a-flavor', 'with-cherry') }),
  });
  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'zero-cola-small', lineItemId: 101 });
  await app.press('unselected - large');
  expect(screen.getByTestId('Update bag')).toBeEnabled();
  await app.press('Update bag');
  expect(app.lines()).toEqual(['101: 1 zero-cola-large']);
  expect(modifiersOf(app.line())).toEqual(['with-cherry']);
});

test('a drink ordered without ice stays without ice after a look at a size that has no ice option', async () => {
  const app = await openPage('zero-cola-small', {
    before: ({ catalog }) => catalog.changeProduct('zero-cola-large', { modifiers: [] }),
  });
  await app.pressAll(tile('Ice'), 'unselected - large', 'unselected - small', MAIN_BUTTON);
  expect(modifiersOf(app.line())).toEqual(['no-ice']);
});

test('a favourite remembers that the customer wanted nothing from a group with a maximum of one', async () => {
  const app = await openPage('garage-burger', {
    signedIn: 'sam@example.com',
    before({ catalog }) {
      const { modifiers = [] } = catalog.menuOf('NOBIX').products['garage-burger'] ?? {};
      catalog.changeProduct('garage-burger', { modifiers: modifiers.map((group) => ({ ...group, minQuantity: 0 })) });
    },
  });
  await app.pressAll(tile('Toasted Bun'), /^Add to Favorites/);
  await app.goBack();

  const favHashCode = app.read(app.select.favoriteItems.list)?.[0]?.favHashCode;
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'garage-burger', favHashCode });
  expect(screen.getByTestId('favoritedIcon')).toBeOnTheScreen();
  await app.press(MAIN_BUTTON);
  expect(modifiersOf(app.line())).toEqual(['with-beef-patty', 'with-mustard']);

  await app.open('MENU', undefined);
  await app.pressAll('Category Favorites Container', 'Garage Burger - add to bag');
  expect(app.lines()).toEqual(['101: 2 garage-burger']);
  await app.open('BAG_SCREEN', undefined);
  expect(screen.getByTestId('favoritedIcon')).toBeOnTheScreen();
});

test('a burger whose bun has run out can’t be saved without another bun, even when it is edited', async () => {
  const app = await openPage('garage-burger', { before: ({ catalog }) => catalog.setUnavailable('with-toasted-bun') });
  expect(mainButton()).toBeDisabled();
  await app.pressAll(tile('Pretzel Bun'), MAIN_BUTTON);
  expect(modifiersOf(app.line())).toContain('with-pretzel-bun');

  await act(async () => sellOut(app, 'with-pretzel-bun'));
  await app.open('PRODUCT_SINGLE_MODIFY', { id: 'garage-burger', lineItemId: 101 });
  expect(screen.getByTestId('Update bag')).toBeDisabled();
  await app.pressAll(tile('Lettuce Wrap'), 'Update bag');
  expect(modifiersOf(app.line())).toContain('with-lettuce-wrap');
});

test('a burger without a default bun can’t be ordered if all buns have run out', async () => {
  await openPage('garage-burger', {
    before({ catalog }) {
      const { modifiers = [] } = catalog.menuOf('NOBIX').products['garage-burger'] ?? {};
      const withoutDefaults = modifiers.map((group) => ({
        ...group,
        modifierItems: group.modifierItems?.map((item) => ({ ...item, defaultQuantity: 0 })),
      }));
      catalog.changeProduct('garage-burger', { modifiers: withoutDefaults });
      for (const bun of ['toasted-bun', 'pretzel-bun', 'lettuce-wrap']) catalog.setUnavailable(`with-${bun}`);
    },
  });
  expect(screen.getByText('Item is temporarily unavailable')).toBeOnTheScreen();
});

test('in a group with a maximum of two add-ons, a third one is rejected in any amount', async () => {
  const app = await openPage('chrome-burger');
  await app.pressAll(tile('Bacon'), tile('Chili'), tile('Avocado'), 'Jalapeños, Add');
  await app.pick('EXTRA');
  expect(phone.toasts.at(-1)?.text1).toBe('Max number for Up to Two of These is 2.');
  await app.pressAll(tile('Bacon'), tile('Avocado'), MAIN_BUTTON);
  expect(modifiersOf(app.line()).filter((id) => id.startsWith('add-'))).toEqual(['add-avocado', 'add-chili']);
});

test('a burger can’t be added before the customer has chosen from a new required group', async () => {
  const app = await openPage('cruiser-burger', {
    before({ catalog }) {
      const { modifiers = [] } = catalog.menuOf('NOBIX').products['cruiser-burger'] ?? {};
      const side = {
        productGroupId: 'dipping-cups',
        minQuantity: 1,
        maxQuantity: 1,
        modifierItems: [aModifier('with-chili')],
      };
      catalog.changeProduct('cruiser-burger', { modifiers: [...modifiers, side] });
    },
  });
  expect(screen.getByText('Choose Dipping Cups')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
  await app.pressAll(tile('Chili'), MAIN_BUTTON);
  expect(modifiersOf(app.line())).toContain('with-chili');
});

test('an item of a combo or a deal can’t be saved without a bun either', async () => {
  const app = await openPage('cruiser-burger', {
    before({ catalog }) {
      const { modifiers } = catalog.menuOf('NOBIX').products['garage-burger'] ?? {};
      catalog.changeProduct('cruiser-burger', { modifiers });
      // A combo in the bag can be edited outside its serving hours.
      const { validityIntervals } = catalog.menuOf('NOBIX').products['short-stack'] ?? {};
      catalog.changeProduct('cruiser-combo-medium', { validityIntervals });
    },
    arrange: ({ add }) => add('cruiser-combo-medium'),
  });
  await act(async () => sellOut(app, 'with-toasted-bun'));
  await app.open('PRODUCT_COMBO_REVIEW', { id: 'cruiser-combo-medium', lineItemId: 101 });
  await app.press('Cruiser Burger-name');
  expect(screen.getByTestId('PDP Save')).toBeDisabled();
  await app.pressAll(tile('Lettuce Wrap'), 'PDP Save', 'Update bag');
  expect(modifiersOf(app.line()?.childItems?.[0])).toContain('with-lettuce-wrap');

  await app.open('PRODUCT_CUSTOMIZE', { selectedProductId: 'garage-burger', onApply: jest.fn() });
  expect(screen.getByTestId('PDP Save')).toBeDisabled();
});

test('a combo asks for a required dip in each step, in its review and from the bag, and a reward does, too', async () => {
  const app = await openPage('pit-crew-strips-combo-medium', { signedIn: true });
  expect(screen.getByText('Choose Dipping Cups')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
  await app.press(tile('Ranch Cup'));
  expect(mainButton()).toBeEnabled();

  await app.goBack();
  await app.open('COMBO_PRODUCT_DETAILS', { id: 'twin-compact-combo' });
  await app.pressAll(MAIN_BUTTON, MAIN_BUTTON, tile('Pit Crew Strips'));
  await app.pressAll('Choose Dipping Cups', tile('BBQ Cup'), 'PDP Save');
  expect(mainButton()).toHaveTextContent(/^Next/);

  const childItems = ['pit-crew-strips', 'potato-pops-medium', 'zero-cola-medium'].map((id) => aComboItem(id));
  await act(async () => app.add('pit-crew-strips-combo-medium', { childItems }));
  await app.open('BAG_SCREEN', undefined);
  await app.press('Pit Crew Strips Combo - modify');
  expect(screen.getByTestId('Update bag')).toHaveTextContent('Choose Dipping Cups');
  await app.pressAll('Update bag', tile('Honey Mustard Cup'), 'PDP Save', 'Update bag');
  expect(modifiersOf(app.line()?.childItems?.[0])).toEqual(['with-honey-mustard-cup']);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);

  await app.open('REDEEM_DEAL', { id: 'with-choice' });
  await app.pressAll('Choose Dipping Cups', tile('Ranch Cup'), 'PDP Save', 'Reward item - Add to Bag');
  expect(modifiersOf(app.read(app.select.bag.items)[1])).toEqual(['with-ranch-cup']);
});

test('adding a product doesn’t change condiments that were changed in the bag in the meantime', async () => {
  const app = await openPage('cruiser-burger', { arrange: ({ add }) => add('salt-packet') });
  await app.press(/^condiment add - ketchup-packet/);
  await act(() => app.dispatch(app.slices.bag.actions.removeMarkedItem(101)));
  await app.press(MAIN_BUTTON);
  expect(app.read(app.select.bag.condimentsCount)).toEqual({ 'ketchup-packet': 1 });
});

test('another size keeps the flavour of a drink, and an addition at the limit opens the bag', async () => {
  const app = await openPage('zero-cola-small', {
    before: ({ catalog }) => catalog.changeStore('3001', { orderLimits: { maxAllowedPerProduct: 1 } }),
  });
  await app.pressAll(tile('Cherry'), 'unselected - large', MAIN_BUTTON);
  expect(modifiersOf(app.line())).toEqual(['add-cherry']);

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'zero-cola-small' });
  await app.press(MAIN_BUTTON);
  expect(app.lines()).toEqual(['101: 1 zero-cola-large']);
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
});

test('a burger is made a combo, and the combo keeps its choices and its quantity when it is resized from the bag', async () => {
  const app = await openPage('cruiser-burger');
  await app.pressAll(/^condiment add - ketchup-packet/, tile('Pickles'), 'PDP comboText', MAIN_BUTTON);
  expect(mainButton()).toBeDisabled();
  await app.pressAll(tile('Onion Hoops'), 'Onion Hoops, Medium');
  await app.pick('Large');
  await app.pressAll(MAIN_BUTTON, tile('Zero Cola'), MAIN_BUTTON, 'Increase quantity');
  const price = priceOnButton();
  await app.press(MAIN_BUTTON);

  expect([app.rootRoutes(), app.currentRoute()?.name]).toEqual([['APP_TABS'], 'MENU']);
  expect(app.line()?.childItems?.map(({ productId }) => productId)).toEqual([
    'cruiser-burger',
    'onion-hoops-large',
    'zero-cola-medium',
  ]);
  expect(await fetchBagPrice(app)).toBe(price);
  expect(eventsNamed('combo_progression')).toMatchObject(['1', '2', '3'].map((combo_step) => ({ combo_step })));

  await app.open('PRODUCT_COMBO_REVIEW', { id: 'cruiser-combo-medium', lineItemId: 101 });
  await app.pressAll('Cruiser Burger-name', tile('Tomato'), 'PDP Save', 'Cruiser Burger-name', 'unselected - large');
  await app.pressAll(MAIN_BUTTON, MAIN_BUTTON, MAIN_BUTTON, 'Update bag');
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  expect(app.lines()).toEqual(['101: 2 cruiser-combo-large', '201: 1 ketchup-packet']);
  expect(modifiersOf(app.line()?.childItems?.[0])).toEqual(expect.arrayContaining(['no-pickles', 'no-tomato']));
});

test.each([
  ['medium', 'large', 'zero-cola-small'],
  ['large', 'medium', 'zero-cola-small'],
  ['medium', 'large', 'zero-cola-medium'],
  ['large', 'medium', 'zero-cola-large'],
])('if a %s combo is made %s, its side and its %s follow the new size', async (from, to, drink) => {
  const childItems = [
    aComboItem('cruiser-burger'),
    aComboItem(`onion-hoops-${from}`),
    aComboItem(drink, { modifierGroups: aSelection('add-a-flavor', 'add-cherry') }),
  ];
  const app = await openPage('cruiser-burger', { arrange: ({ add }) => add(`cruiser-combo-${from}`, { childItems }) });
  await app.open('PRODUCT_COMBO_REVIEW', { id: `cruiser-combo-${from}`, lineItemId: 101 });
  await app.pressAll('Cruiser Burger-name', `unselected - ${to}`, MAIN_BUTTON, MAIN_BUTTON, MAIN_BUTTON, 'Update bag');

  const items = app.line()?.childItems ?? [];
  expect(items.map(({ productId }) => productId)).toEqual([
    'cruiser-burger',
    `onion-hoops-${to}`,
    drink.replace(from, to),
  ]);
  expect(modifiersOf(items[2])).toEqual(['add-cherry']);
});

test('two equal burgers in a combo have separate modifiers, and leaving the replacement of a drink keeps the old drink', async () => {
  const app = await openPage('twin-compact-combo');
  await app.pressAll(tile('Pickles'), MAIN_BUTTON, tile('Bacon'), MAIN_BUTTON);
  await app.pressAll(tile('Soft Pretzel'), MAIN_BUTTON, tile('Zero Cola'), MAIN_BUTTON);

  await app.pressAll('replace-Drink', tile('Sweet Tea'), 'chooseGroupItemBackButton');
  expect(screen.getByTestId('Zero Cola-name')).toBeOnTheScreen();
  await app.pressAll('replace-Drink', tile('Sweet Tea'));
  await app.goBack();
  expect(screen.getByTestId('Zero Cola-name')).toBeOnTheScreen();

  await app.pressAll('replace-Drink', tile('Sweet Tea'), 'PDP Save');
  await app.pressAll('Increase quantity', 'chooseGroupItemBackButton', MAIN_BUTTON);
  const price = priceOnButton();
  await app.press(MAIN_BUTTON);
  expect(app.line()?.quantity).toBe(2);
  const changes = app.line()?.childItems?.map((child) => modifiersOf(child).filter((id) => !id.startsWith('with-')));
  expect(changes).toEqual([['no-pickles'], ['add-bacon'], [], []]);
  expect(await fetchBagPrice(app)).toBe(price);
  expect(app.currentRoute()?.name).toBe('MENU');
});

test('a combo for kids offers one drink, and closing the list of all drinks restores this drink', async () => {
  const app = await openPage('back-seat-burger');
  await app.pressAll(MAIN_BUTTON, tile('Potato Pops'), MAIN_BUTTON, tile('Sparkling Lemonade'));
  expect(screen.queryByTestId(tile('Blue Comet Slush'))).toBeNull();
  await app.pressAll(/View All/, tile('Blue Comet Slush'), 'chooseGroupItemBackButton', MAIN_BUTTON, MAIN_BUTTON);
  expect(app.line()?.childItems?.[2]?.productId).toBe('sparkling-lemonade-small');
});

test('the entrée of a combo is replaced in the review, and the combo costs what the page says', async () => {
  const app = await openPage('pick-a-dog-combo');
  await app.pressAll(MAIN_BUTTON, tile('Zero Cola'), MAIN_BUTTON);
  if (mainButton().props.accessibilityState?.disabled) await app.press(tile('Soft-Serve Cone'));
  await app.pressAll(MAIN_BUTTON, 'Replace Entree', tile('Desert Dog'), 'PDP Save');
  const price = priceOnButton();
  await app.press(MAIN_BUTTON);
  expect(app.line()?.childItems?.[0]?.productId).toBe('desert-dog');
  expect(await fetchBagPrice(app)).toBe(price);
});

test('a combo can be ordered if its usual entrée, some sizes and a topping have run out', async () => {
  const app = await openPage('pick-a-dog-combo', {
    before({ catalog }) {
      const soldOut = ['main-street-dog', 'drive-in-cola-medium', 'zero-cola-tanker', 'with-mustard'];
      for (const id of soldOut) catalog.setUnavailable(id);
      const { modifiers = [] } = catalog.menuOf('NOBIX').products['lakefront-dog'] ?? {};
      const mustard = aModifier('with-mustard', { price: 0, defaultQuantity: 1 });
      catalog.changeProduct('lakefront-dog', { modifiers: [...modifiers, aGroup('dipping-cups', [mustard])] });
    },
  });
  await app.press(MAIN_BUTTON);
  // The customer has seen the other entrée, so the usual one doesn't replace it.
  await act(async () => sellOut(app, 'main-street-dog', true));
  // The customer chooses another size, because the usual one has run out.
  await app.press(tile('Drive-In Cola'));
  await app.pick('Large');
  expect(screen.getByLabelText('Drive-In Cola, Large')).toBeOnTheScreen();
  await app.press(tile('Zero Cola'));
  expect(screen.getByLabelText('Zero Cola, Medium')).toBeOnTheScreen();
  await app.press(MAIN_BUTTON);
  await app.pressAll(tile('Soft-Serve Cone'), MAIN_BUTTON, 'Order Without Mustard');
  expect(screen.queryByText(/unavailable/i)).toBeNull();
  const price = priceOnButton();
  await app.press(MAIN_BUTTON);
  expect(app.line()?.childItems?.map(({ productId }) => productId)).toEqual([
    'lakefront-dog',
    'zero-cola-medium',
    'soft-serve-cone',
  ]);
  expect(await fetchBagPrice(app)).toBe(price);
});

describe('the review of a saved combo', () => {
  const id = 'cruiser-combo-medium';
  const items = ['cruiser-burger', 'potato-pops-medium', 'zero-cola-medium'];
  const combo = { id, selectedChildProducts: items.map((productId) => ({ productId, quantity: 1, price: 0 })) };
  const openReview = (visit: AppOptions) => openScreen('PRODUCT_COMBO_REVIEW', combo, { brand: 'Nobix', ...visit });

  test('only asks for a restaurant when none is chosen', async () => {
    const app = await openReview({});
    await app.press(MAIN_BUTTON);
    expect(app.rootRoutes()?.slice(1, 3)).toEqual(['PRODUCT_COMBO_REVIEW', 'LOCATIONS_STACK']);
    expect(app.lines()).toEqual([]);
    expect(eventsNamed('add_to_cart')).toEqual([]);
  });

  test.each<[string, AppOptions]>([
    ['the combo has run out', { restaurant: true, before: ({ catalog }) => catalog.setUnavailable(id) }],
    ['the restaurant takes no orders ahead', { restaurant: '3008' }],
  ])('adds nothing when %s', async (_, visit) => {
    await openReview(visit);
    expect(mainButton()).toBeDisabled();
  });

  test('adds nothing while a slot is empty', async () => {
    const app = await openReview({ restaurant: true });
    const selectedChildProducts = [...combo.selectedChildProducts.slice(0, 2), null];
    await app.open('PRODUCT_COMBO_REVIEW', { id, selectedChildProducts });
    expect(mainButton()).toBeDisabled();
  });

  test('orders a burger without the amounts that have run out', async () => {
    const app = await openReview({
      restaurant: true,
      before({ catalog }) {
        for (const soldOut of ['extra-cheese', 'with-bacon']) catalog.setUnavailable(soldOut);
      },
    });
    const modifierGroups = [...aSelection('comes-with', 'extra-cheese'), ...aSelection('make-it-yours', 'add-bacon')];
    const burger = aComboItem('cruiser-burger', { modifierGroups });
    const selectedChildProducts = [burger, ...combo.selectedChildProducts.slice(1)];
    await app.open('PRODUCT_COMBO_REVIEW', { id, selectedChildProducts });
    expect(mainButton()).toBeDisabled();
    await app.press('Order Without Extra Cheese, Bacon');
    await app.press(MAIN_BUTTON);
    expect(modifiersOf(app.read(app.select.bag.items)[0]?.childItems?.[0])).toEqual([
      'with-beef-patty',
      'with-toasted-bun',
    ]);
  });

  test('without the stepper, the limit blocks an addition but not an edit', async () => {
    const app = await openReview({
      restaurant: true,
      before({ appVersion, catalog }) {
        appVersion.setConfig({ enableProductQuantifier: false });
        catalog.changeStore('3001', { orderLimits: { maxAllowedPerProduct: 1 } });
      },
    });
    await app.press(MAIN_BUTTON);
    await app.open('PRODUCT_COMBO_REVIEW', combo);
    expect(mainButton()).toBeDisabled();
    await app.goBack();
    await app.open('PRODUCT_COMBO_REVIEW', { id, lineItemId: 101 });
    expect(screen.getByTestId('Update bag')).toBeEnabled();
  });

  test('a favourite remembers a removed ingredient', async () => {
    const app = await openReview({
      restaurant: true,
      signedIn: 'sam@example.com',
      before({ catalog }) {
        // The garage burger's mustard can only be unchecked, not set to "none". The favorite must remember this, too.
        const { modifiers } = catalog.menuOf('NOBIX').products['garage-burger'] ?? {};
        catalog.changeProduct('cruiser-burger', { modifiers });
      },
    });
    const presses = ['Cruiser Burger-name', tile('Mustard'), tile('Lettuce Wrap'), 'PDP Save', /^Add to Favorites/];
    for (const name of presses) await app.press(name);
    await app.goBack();

    const [favorite] = app.read(app.select.favoriteItems.list) ?? [];
    const selectedChildProducts = favorite?.childItems?.map((child) => ({ ...child, price: 0 }));
    await app.open('PRODUCT_COMBO_REVIEW', { id, selectedChildProducts });
    expect(screen.getByTestId('Cruiser Burger-modificationsString')).toHaveTextContent(/No Mustard/i);
    expect(screen.getByTestId('favoritedIcon')).toBeOnTheScreen();
    await app.press(MAIN_BUTTON);
    await app.open('BAG_SCREEN', undefined);
    expect(screen.getByTestId('favoritedIcon')).toBeOnTheScreen();
  });
});
