import { EModifierGroupType, type ModifierItem } from '@corvane/core';
import { act, screen, within } from '@testing-library/react-native';
import { placeOrder } from '../../../testing/checkout';
import { aComboItem, aGroup, aModifier } from '../../../testing/menuBuilders';
import { textOfTestId } from '../../../testing/openBag';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice, priceOnButton } from '../../../testing/productPage';

const BRANDS = {
  Mervos: {
    tile: (name: string) => `${name}-modifierProductContainer`,
    dishes: ['hearth-classic', 'cheddar-hearth', 'tall-order', 'woodland-melt', 'porch-pulled-pork', 'sunday-chicken'],
  },
  ZAQ: {
    tile: (name: string) => `modifierProductContainer - ${name}`,
    dishes: [
      'rookie-burger',
      'red-card-burger',
      'outfield-burger',
      'home-turf-burger',
      'halftime-wrap',
      'warm-up-wrap',
    ],
  },
  Nobix: {
    tile: (name: string) => `container - ${name}`,
    dishes: ['cruiser-burger', 'double-cruiser', 'luau-burger', 'coastal-burger', 'compact-burger', 'glovebox-wrap'],
  },
};
type Brand = keyof typeof BRANDS;

const DISH_PRICE = 7;
const INCLUDED = { defaultQuantity: 1 };
const itemOf =
  (id: string) =>
  (price?: number, fields: Partial<ModifierItem> = {}) =>
    aModifier(id, { price, ...fields });
const bacon = itemOf('with-bacon');
const tomato = itemOf('with-tomato');
const jalapenos = itemOf('with-jalapenos');
const pickles = itemOf('with-pickles');

/** The second group of each dish. The first group contains pickles, which come with the dish. */
const CHOICES: { free?: number; items: ModifierItem[]; chosen: string[]; added: number }[] = [
  { free: 2, items: [bacon(0.5), tomato(0.5), jalapenos(0.5)], chosen: ['Tomato', 'Bacon', 'Jalapeños'], added: 0.5 },
  { free: 1, items: [bacon(2), tomato(0.5), jalapenos(1)], chosen: ['Bacon', 'Tomato', 'Jalapeños'], added: 3 },
  { free: 2, items: [tomato(0.5, INCLUDED), bacon(0.5), jalapenos(0.5)], chosen: ['Bacon', 'Jalapeños'], added: 0.5 },
  { items: [bacon(0.5), pickles(0.5)], chosen: ['Pickles'], added: 0.5 },
  { items: [{ modifierProductId: 'with-bacon', price: 0.5 }], chosen: ['Bacon'], added: 0.5 },
  { items: [bacon(0.5), jalapenos()], chosen: ['Bacon', 'Jalapeños'], added: 0.5 },
];

type Element = ReturnType<typeof screen.getByTestId>;
const textIn = (node: Element | string): string =>
  typeof node === 'string' ? node : node.children.map(textIn).join(' ');
const priceOn = (element?: Element) => Number(/\$([\d.]+)/.exec(element ? textIn(element) : '')?.[1] ?? 0);

test.each(Object.keys(BRANDS) as Brand[])(
  '%s: tiles, page, bag and order show the same prices for the choices',
  async (brand) => {
    const { tile, dishes } = BRANDS[brand];
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      signedIn: true,
      before({ catalog }) {
        // An ingredient that isn't sold separately has no price of its own.
        for (const id of ['with-bacon', 'with-jalapenos']) catalog.changeProduct(id, { defaultPrice: undefined });
        for (const [at, { items, free }] of CHOICES.entries()) {
          const modifierGroupType = EModifierGroupType.MODIFICATIONS;
          const modifiers = [
            aGroup('comes-with', [pickles(0.3, INCLUDED)], { modifierGroupType, maxQuantity: 9 }),
            aGroup('choices', items, { modifierGroupType, maxQuantity: 9, freeQuantity: free }),
          ];
          catalog.changeProduct(dishes[at] ?? '', { defaultPrice: DISH_PRICE, modifiers });
        }
      },
    });

    const seen = [];
    for (const [at, { chosen }] of CHOICES.entries()) {
      await app.open('SINGLE_PRODUCT_DETAILS', { id: dishes[at] ?? '' });
      if (brand === 'Mervos') await app.press('PDP Modify Button');
      let announced = 0;
      for (const name of chosen) {
        announced += priceOn(screen.getAllByTestId(tile(name)).at(-1));
        await app.press(tile(name));
      }
      if (brand === 'Mervos') await app.press('Save');
      seen.push({ announced, onPage: priceOnButton() });
      await app.press(/^PDP .+ - \$/);
    }

    await app.open('BAG_SCREEN', undefined);
    const bagged = screen.getAllByTestId('bagItemContainer').map((card, at) => ({
      inBag: priceOn(within(card).queryAllByTestId(/-price$/)[0]),
      listed: CHOICES[at]?.chosen.filter((name) => within(card).queryAllByText(new RegExp(name)).length > 0),
    }));
    expect(seen.map((page, at) => ({ ...page, ...bagged[at] }))).toEqual(
      CHOICES.map(({ chosen, added }) => ({
        announced: added,
        onPage: DISH_PRICE + added,
        inBag: DISH_PRICE + added,
        listed: chosen,
      })),
    );

    const total = CHOICES.reduce((sum, { added }) => sum + DISH_PRICE + added, 0);
    expect(textOfTestId('subTotalAmount')).toBe(`$${total.toFixed(2)}`);
    expect(await fetchBagPrice(app)).toBeCloseTo(total);
    expect((await act(() => placeOrder(app))).subTotal).toBeCloseTo(total);
  },
);

test('a default ingredient with intensities stays on a Nobix burger, and is only mentioned after the customer removes it', async () => {
  const id = 'cruiser-burger';
  const app = await openScreen('MENU', undefined, {
    brand: 'Nobix',
    restaurant: true,
    before({ catalog }) {
      const groups = catalog.menuOf('NOBIX').products[id]?.modifiers ?? [];
      const modifiers = groups.map((group, at) => ({
        ...group,
        modifierItems: group.modifierItems?.map((item) => (at === 0 ? { ...item, ...INCLUDED } : item)),
      }));
      catalog.changeProduct(id, { modifiers });
    },
  });
  const { defaultPrice, nutritionData } = app.read(app.select.product.byId(id));
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  expect(textOfTestId('productPriceCalories')).toContain(`$${defaultPrice} • ${nutritionData?.calories} cal`);
  await app.press(/^PDP .+ - \$/);
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  await app.press('container - Pickles');
  await app.press(/^PDP .+ - \$/);

  await app.open('BAG_SCREEN', undefined);
  const removals = screen
    .getAllByTestId('bagItemContainer')
    .map((card) => within(card).queryAllByText(/^No /).map(textIn));
  expect(removals).toEqual([[], ['No Pickles']]);
});

test('a Nobix combo with a promotional price shows both prices on the page, on the bag line and in the total', async () => {
  const id = 'cruiser-combo-medium';
  const app = await openScreen('MENU', undefined, {
    brand: 'Nobix',
    restaurant: true,
    before: ({ catalog }) => catalog.changeProduct(id, { defaultPrice: 9, promoPrice: 7.5 }),
  });
  await app.open('COMBO_PRODUCT_DETAILS', { id });
  expect(textOfTestId('productPriceCalories')).toMatch(/^\$7\.50/);
  const items = ['cruiser-burger', 'potato-pops-medium', 'zero-cola-medium'];
  const selectedChildProducts = items.map((productId) => aComboItem(productId));
  await app.open('PRODUCT_COMBO_REVIEW', { id, selectedChildProducts });
  await app.press(/PDP Add to Bag - \$7\.5$/i);
  await app.open('BAG_SCREEN', undefined);
  expect(textIn(screen.getByTestId('bagItemContainer'))).toMatch(/\$7\.50 +\$9\.00/);
  expect([textOfTestId('subTotalAmount'), textOfTestId('totalAmount')]).toEqual(['$9.00', '$7.50']);
  expect(await fetchBagPrice(app)).toBe(7.5);
});
