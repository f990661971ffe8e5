import { EModifierGroupType, type ModifierItem } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { BURGER } from '../../../testing/checkout';
import { aChoice, aGroup, aModifier, aSelection } from '../../../testing/menuBuilders';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice, modifiersOf, priceOnButton } from '../../../testing/productPage';
import { BRAND_IDS } from '../../config/brandIds';

const dearer = (items: ModifierItem[] = []): ModifierItem[] =>
  items.map((item) => ({
    ...item,
    price: (item.price ?? 0) + 1,
    ...(item.modifierItems && { modifierItems: dearer(item.modifierItems) }),
  }));

test.each([
  ['Mervos', '1003', 'hearth-classic', ['PDP Modify Button', 'Bacon-modifierProductContainer', 'Save'], 'with-bacon'],
  ['ZAQ', '2002', 'rookie-burger', ['modifierProductContainer - Bacon'], 'with-bacon'],
  ['Nobix', '3002', 'garage-burger', ['container - Bacon'], 'add-bacon'],
] as const)(
  '%s: a half-built dish keeps its choices at another restaurant, with the prices of that restaurant',
  async (brand, storeId, id, presses, bacon) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before({ catalog }) {
        const { modifiers = [] } = catalog.menuOf(BRAND_IDS[brand]).products[id] ?? {};
        const dearerGroups = modifiers.map((group) => ({ ...group, modifierItems: dearer(group.modifierItems) }));
        catalog.changeProduct(id, { modifiers: dearerGroups }, storeId);
      },
    });
    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    for (const control of presses) await app.press(control);

    const store = app.sandbox.catalog.storeOf(BRAND_IDS[brand], storeId);
    await act(async () => void app.dispatch(app.core.changeOrderPlace({ store })));
    await app.idle();
    const price = priceOnButton();
    await app.press(/^PDP .+ - \$/);

    expect(modifiersOf(app.read(app.select.bag.items)[0])).toContain(bacon);
    expect(app.read(app.select.bag.subtotals())).toBe(price.toFixed(2));
    expect(await fetchBagPrice(app)).toBe(price);
  },
);

const row = (name: string) => `${name}-modifierProductContainer`;
const tile = (name: string) => `modifierProductContainer - ${name}`;

// If two sides are chosen, a third one replaces the first. Pressing a chosen side again makes it the next one to be
// replaced. On ZAQ's tiles, such a press removes the side.
test.each([
  [
    'Mervos',
    'carvers-plate',
    [
      'Choose Two Sides',
      ...['Baked Beans', 'Buttered Corn', 'Roast Carrots', 'Roast Carrots', 'Mashed Potatoes'].map(row),
      'Save',
    ],
    ['with-buttered-corn', 'with-mashed-potatoes'],
  ],
  [
    'ZAQ',
    'tailgate-plate',
    [tile('Baked Beans'), tile('Slaw'), tile('Potato Salad'), tile('Baked Beans'), tile('Potato Salad')],
    ['with-potato-salad', 'with-slaw'],
  ],
  [
    'Nobix',
    'blue-plate',
    ['Baked Beans', 'Sweet Corn', 'Apple Slices', 'Apple Slices', 'Mashed Potatoes'].map(
      (name) => `container - ${name}`,
    ),
    ['with-mashed-potatoes', 'with-sweet-corn'],
  ],
] as const)(
  '%s: one of the two sides of the %s can be replaced before the dish is ordered',
  async (brand, id, presses, sides) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before({ catalog }) {
        const { modifiers } = catalog.menuOf(BRAND_IDS[brand]).products[id] ?? {};
        catalog.changeProduct(id, { modifiers: modifiers?.slice(0, 1) });
      },
    });
    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    for (const control of presses) await app.press(control);
    const price = priceOnButton();
    await app.press(/^PDP .+ - \$/);

    expect(modifiersOf(app.read(app.select.bag.items)[0])).toEqual(sides);
    expect(await fetchBagPrice(app)).toBe(price);
  },
);

test.each([
  ['Mervos', ['PDP Modify Button', row('Bacon'), row('Bacon'), 'Save']],
  ['ZAQ', [tile('Bacon'), tile('No Dip'), tile('Bacon')]],
  ['Nobix', ['container - Bacon', 'container - Bacon']],
] as const)(
  '%s: a topping that comes twice with a dish comes twice again if it is removed and added again',
  async (brand, presses) => {
    const bacon = aModifier('with-bacon', { defaultQuantity: 2, price: 0.75 });
    const toppings = aGroup('toppings', [bacon, aModifier('with-no-dip')], {
      modifierGroupType: EModifierGroupType.MODIFICATIONS,
    });
    const id = BURGER[brand];
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      before: ({ catalog }) => catalog.changeProduct(id, { modifiers: [toppings] }),
    });
    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    for (const control of [...presses, /^PDP .+ - \$/]) await app.press(control);
    expect(app.read(app.select.bag.items)[0]?.modifierGroups).toMatchObject(
      aSelection('toppings', aChoice('with-bacon', { quantity: 2 })),
    );
  },
);

test.each([
  ['Mervos', 'carvers-plate', ['Choose Two Sides'], row('Baked Beans'), row('Garden Salad')],
  ['Nobix', 'blue-plate', [], 'container - Baked Beans', 'container - Side Salad'],
] as const)('%s: the %s offers no salad as a side, because its dressing can’t be chosen', async (...visit) => {
  const [brand, id, presses, beans, salad] = visit;
  const app = await openScreen('MENU', undefined, { brand, restaurant: true });
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  for (const control of presses) await app.press(control);
  expect(screen.getByTestId(beans)).toBeOnTheScreen();
  expect(screen.queryByTestId(salad)).toBeNull();
});

test.each([
  ['Mervos', 'garden-turkey'],
  ['ZAQ', 'stadium-nachos'],
  ['Nobix', 'corn-dog'],
] as const)('%s: the page of %s shows the promotional price', async (brand, id) => {
  const app = await openScreen('MENU', undefined, { brand, restaurant: true });
  const { defaultPrice = 0, promoPrice } = app.read(app.select.product.byId(id));
  expect(promoPrice).toBeLessThan(defaultPrice);
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  expect(priceOnButton()).toBe(promoPrice);

  await app.press(/^PDP .+ - \$/);
  expect(await fetchBagPrice(app)).toBe(promoPrice);
});
