import { callsTo } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { openScreen } from '../../../../testing/openScreen';
import { fetchBagPrice, mainButton, modifiersOf, priceOnButton } from '../../../../testing/productPage';
import { eventually } from '../../../../testing/showApp';

const onWednesdays = (value: string) => [{ dayOfTheWeek: ['WEDNESDAY'], value }];
const ALL_DAY = [{ Date: onWednesdays('2026-01-01/2026-12-31'), Time: onWednesdays('00:00/23:59') }];

async function openPage(id: string, visit: Parameters<typeof openScreen>[2] = {}, params = {}) {
  const app = await openScreen('MENU', undefined, { restaurant: true, ...visit });
  await app.open('SINGLE_PRODUCT_DETAILS', { id, ...params });
  return app;
}

test('a sandwich is modified, made a meal with another size and side, and charged at the price on the button', async () => {
  const app = await openPage('hearth-classic', {}, { categoryValidity: ALL_DAY });
  await app.press('PDP Modify Button');
  await app.press('Bacon-modifierProductContainer');
  await app.press('Save');
  const priceOfDish = priceOnButton();

  // Going back from the meal leaves the sandwich unchanged, even if the customer presses Back twice by mistake.
  await app.press('PDP Make It A Meal');
  for (let press = 0; press < 2; press++) await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(priceOnButton()).toBe(priceOfDish);

  await app.press('PDP Make It A Meal');
  await app.press('replace - Side');
  await app.press('Onion Hoops-modifierProductContainer');
  await app.press('buttonOK');
  await app.press('unselected - large');
  await app.press('Increase quantity');
  const price = priceOnButton();
  await app.press('Add to Bag');

  expect(app.currentRoute()?.name).toBe('MENU');
  expect(app.lines()).toEqual(['101: 2 hearth-classic-meal-large']);
  const [line] = app.read(app.select.bag.itemsWithValidity);
  expect(line?.categoryValidity).toEqual(ALL_DAY);
  expect(line?.childItems?.[1]?.productId).toBe('onion-hoops-large');
  expect(modifiersOf(line?.childItems?.[0])).toContain('with-bacon');
  expect(await fetchBagPrice(app)).toBe(price);
});

test('an edited line keeps its quantity of three, even if it is made a meal', async () => {
  const app = await openScreen(
    'PRODUCT_SINGLE_MODIFY',
    { id: 'hearth-classic', lineItemId: 101 },
    { restaurant: true, arrange: ({ add }) => add('hearth-classic', { quantity: 3, displayName: 'Hearth Classic' }) },
  );
  await app.press('PDP Make It A Meal');
  await app.press('Update Bag');

  expect(app.lines()).toEqual([expect.stringMatching(/^101: 3 hearth-classic-meal/)]);
  expect(app.read(app.select.bag.items)[0]?.displayName).toBe('Hearth Classic Meal');
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  expect(eventsNamed('add_to_cart')).toEqual([]);
});

test('three sandwiches become as many meals as the limit allows, and a message says why', async () => {
  const app = await openPage('hearth-classic', {
    arrange: ({ add }) => add('hearth-classic-meal-large', { quantity: 18 }),
  });
  for (const control of ['Increase quantity', 'Increase quantity', 'PDP Make It A Meal']) await app.press(control);
  expect(screen.getByTestId('productQuantity')).toHaveTextContent('2');
  await eventually(() => screen.getByText('Maximum quantity reached for this product'));
});

test('all sizes share one limit: the stepper stops there, and a further addition opens the bag', async () => {
  const app = await openPage('corkscrew-fries-large', {
    arrange: ({ add }) => add('corkscrew-fries-small', { quantity: 18 }),
  });
  await app.press('Increase quantity');
  expect(screen.getByLabelText('Increase quantity')).toBeDisabled();
  await app.press('Add to Bag');

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'corkscrew-fries-medium' });
  await app.press('Add to Bag');

  expect(app.lines()).toEqual(['101: 18 corkscrew-fries-small', '201: 2 corkscrew-fries-large']);
  expect(app.currentRoute()?.name).toBe('BAG_SCREEN');
  await eventually(() => screen.getByText('Maximum quantity reached for this product'));
});

test('the configuration can switch off the stepper, favourites and sharing, and the limit then disables the button', async () => {
  const off = { enableProductQuantifier: false, enableFavoriteItems: false, enableSocialSharing: false };
  await openPage('hearth-classic', {
    before: (sandbox) => sandbox.appVersion.setConfig(off),
    arrange: ({ add }) => add('hearth-classic', { quantity: 20 }),
  });

  expect(screen.queryByLabelText(/Increase quantity|Add to Favorites|Share/)).toBeNull();
  expect(screen.getByTestId('PDP Make It A Meal')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
});

test('sold-out products can’t be added, and the page says what to do', async () => {
  const app = await openPage('corkscrew-fries-small', {
    before({ catalog }) {
      for (const id of ['corkscrew-fries-small', 'pitmaster-brisket', 'with-pickles']) catalog.setUnavailable(id);
    },
  });
  expect(screen.getByText('This size is temporarily unavailable.')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
  await app.press('unselected - large');
  expect(mainButton()).toBeEnabled();

  await app.open('COMBO_PRODUCT_DETAILS', { id: 'hearth-classic-meal-small' });
  expect(screen.getByText('Please select a different side')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'hearth-classic' });
  expect(screen.getByText('Some included modifiers are unavailable')).toBeOnTheScreen();
  expect(mainButton()).toBeDisabled();
  expect(priceOnButton()).toBe(4.99);
  await app.press('Order Without Pickles');
  expect(mainButton()).toBeEnabled();

  await app.open('COMBO_PRODUCT_DETAILS', { id: 'hearth-classic-meal-medium' });
  await app.press('Order Without Pickles');
  expect(mainButton()).toBeEnabled();

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'pitmaster-brisket' });
  await app.press('Select a different location');
  expect(app.rootRoutes()).toContain('LOCATIONS_STACK');
});

test('the button shows a deal’s free item as free, and the redirect experiment leads back to the menu', async () => {
  const app = await openScreen('HOME', undefined, {
    restaurant: true,
    signedIn: true,
    before: ({ flags }) => flags.tryExperiment('redirect_after_add_to_bag_flag'),
  });
  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'cocoa-cupcake', offer: 'free-item' }, 'HOME_STACK');
  expect(mainButton()).toHaveTextContent(/free/i);
  expect(mainButton()).not.toHaveTextContent('$');

  await app.press('Add to Bag');
  expect(app.currentRoute()?.name).toBe('MENU');
});

test('the page warns of sodium if the chosen store does, shares the shown size, and asks a guest to sign in for favourites', async () => {
  const app = await openPage('whole-smokehouse', { restaurant: '1017' });
  expect(screen.getByText(/Sodium Warning/)).toBeOnTheScreen();

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'corkscrew-fries-small' });
  expect(screen.queryByText(/Sodium Warning/)).toBeNull();
  await app.press('unselected - large');
  await app.press('Share');
  expect(callsTo('attribution', 'showShareSheet')).toMatchObject([
    [{ item: { properties: { contentMetadata: { customMetadata: { item_id: 'corkscrew-fries-large' } } } } }],
  ]);

  await app.press(/^Add to Favorites/);
  expect(app.currentRoute()?.name).toBe('AUTH_MODAL');
});

test('the heart stays empty if saving a favourite fails, and is filled after a successful attempt', async () => {
  const app = await openPage('hearth-classic', {
    signedIn: true,
    before: ({ faults }) => faults.add('POST /customer/account/preferences/favorite/item', { status: 400, times: 1 }),
  });
  await app.press(/^Add to Favorites/);
  await eventually(() => screen.getByText('Unable to add Favorite Item'));

  await app.press(/^Add to Favorites/);
  expect(screen.getByLabelText(/^Remove from Favorites/)).toBeOnTheScreen();
});

test('the page doesn’t offer a meal that is missing in the menu', async () => {
  const app = await openPage('hearth-classic');
  expect(screen.getByTestId('PDP Make It A Meal')).toBeOnTheScreen();

  const { upgradeProducts: [mealId = ''] = [] } = app.read(app.select.product.byId('hearth-classic'));
  const { [mealId]: _meal, ...products } = app.read(app.select.menu.products);
  await act(async () => app.dispatch(app.slices.menu.actions.setProducts(products)));
  expect(screen.queryByTestId('PDP Make It A Meal')).toBeNull();
});

test('if the menu has a new required group, the customer must choose from it before adding the dish', async () => {
  const spread = { modifierProductId: 'with-avocado', price: 0, defaultQuantity: 0, minQuantity: 0, maxQuantity: 1 };
  const app = await openPage('mini-ham', {
    before({ catalog }) {
      const { modifiers = [] } = catalog.menuOf('MERVOS').products['mini-ham'] ?? {};
      const group = { productGroupId: 'ice', minQuantity: 1, maxQuantity: 1, modifierItems: [spread] };
      catalog.changeProduct('mini-ham', { modifiers: [...modifiers, group] });
    },
  });
  expect(mainButton()).toHaveTextContent('Choose Ice');
  await app.press('Choose Ice');
  await app.press('Avocado-modifierProductContainer');
  await app.press('Save');
  await app.press('Add to Bag');

  expect(modifiersOf(app.read(app.select.bag.items)[0])).toContain('with-avocado');
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);
});

test('a new drink for a meal in the bag stays chosen on another restaurant’s menu, at the prices of that menu', async () => {
  const id = 'hearth-classic-meal-medium';
  const app = await openScreen(
    'PRODUCT_COMBO_MODIFY',
    { id, lineItemId: 101 },
    { restaurant: true, arrange: ({ add }) => add(id) },
  );
  await app.press('replace - Drink');
  await app.press('Peach Iced Tea-modifierProductContainer');
  await app.press('buttonOK');

  const { 'with-pickles': _, ...products } = app.read(app.select.menu.products);
  await act(async () => app.dispatch(app.slices.menu.actions.setProducts(products)));
  expect(screen.getByTestId('replace - Drink')).toBeOnTheScreen();
  expect(screen.getAllByText(/Peach Iced Tea/).length).toBeGreaterThan(0);

  const price = priceOnButton();
  const [sandwich, ...others] = products[id]?.childProducts ?? [];
  const dearer = sandwich?.products.map((entry) => ({ ...entry, price: (entry.price ?? 0) + 1 })) ?? [];
  app.sandbox.catalog.changeProduct(id, { childProducts: [{ ...sandwich, products: dearer }, ...others] });
  await act(() => app.pickRestaurant('1002'));
  expect(screen.getAllByText(/Peach Iced Tea/).length).toBeGreaterThan(0);
  expect(priceOnButton()).toBeCloseTo(price + 1);
});

test('a topping whose name ends with asterisks can be ordered', async () => {
  const app = await openPage('hearth-classic', {
    before: ({ catalog }) => catalog.changeProduct('with-bacon', { displayName: 'Bacon**' }),
  });
  await app.press('PDP Modify Button');
  await app.press('Bacon**-modifierProductContainer');
  await app.press('Save');
  expect(screen.getByTestId('productModifications')).toHaveTextContent(/Bacon\*\*$/);
  expect(mainButton()).toBeEnabled();
});

test('without regular ice, a kids’ meal can’t be added from its tile, and its page asks for other ice', async () => {
  const app = await openScreen('MENU', undefined, {
    restaurant: true,
    before: ({ catalog }) => catalog.setUnavailable('with-regular-ice'),
  });
  const meal = app.read(app.select.menu.categories).find(({ categoryName }) => /kid/i.test(categoryName ?? ''));
  await app.press(`Category ${meal?.categoryName} Container`);
  const name = meal?.products?.[0]?.displayName;
  expect(screen.queryByLabelText(`Add to Bag, ${name}`)).toBeNull();
  await app.press(`Modify, ${name}`);
  for (const control of ['Choose Ice', 'Light Ice-modifierProductContainer', 'Save']) await app.press(control);
  expect(mainButton()).toHaveTextContent(/Add to Bag/);
});

test('without any ice, drinks are still sold, but a dish isn’t if all the dips that it needs have run out', async () => {
  const app = await openPage('house-cola-medium', {
    before({ catalog }) {
      const ice = ['regular-ice', 'light-ice', 'no-ice'];
      for (const id of [...ice, 'horseradish-cream', 'garlic-mayo', 'honey-mustard']) {
        catalog.setUnavailable(`with-${id}`);
      }
    },
  });
  for (const control of ['Choose Ice', 'No Ice-modifierProductContainer', 'Save', 'Add to Bag'])
    await app.press(control);
  expect(modifiersOf(app.read(app.select.bag.items)[0])).toEqual(['with-no-ice']);
  expect(await fetchBagPrice(app)).toBeGreaterThan(0);

  await app.open('SINGLE_PRODUCT_DETAILS', { id: 'sunday-dip' });
  expect(mainButton()).toHaveTextContent('Select a different location');
});
