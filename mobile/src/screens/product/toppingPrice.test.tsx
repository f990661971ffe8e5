import { collectProductSelectedModifiers } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { placeOrder } from '../../../testing/checkout';
import { textOfTestId } from '../../../testing/openBag';
import { openScreen } from '../../../testing/openScreen';
import { fetchBagPrice, priceOnButton } from '../../../testing/productPage';
import { BRAND_IDS } from '../../config/brandIds';

const TILE = {
  Mervos: (name: string) => `${name}-modifierProductContainer`,
  ZAQ: (name: string) => `modifierProductContainer - ${name}`,
  Nobix: (name: string) => `container - ${name}`,
};

const listWith = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);

// `price` is the topping's price on this dish. The order contains it even if the topping is free (`charged` is 0).
test.each([
  ['Mervos', 'hot-honey-chicken', ['Bacon'], 'with-bacon', 0.9, 0.9],
  ['Mervos', 'hot-honey-chicken', ['Bacon'], 'with-bacon', 0.9, 0],
  ['ZAQ', 'fast-break-chicken', ['Bacon'], 'with-bacon', 0.9, 0.9],
  ['ZAQ', 'bone-in-wings-10', ['Honey Ember', 'Blue Cheese'], 'with-blue-cheese', 0.75, 0],
  ['Nobix', 'crispy-coupe', ['Bacon'], 'add-bacon', 0.5, 0.5],
  ['Nobix', 'crispy-coupe', ['Bacon'], 'add-bacon', 0.5, 0],
  ['Nobix', 'garage-burger', ['Bacon'], 'add-bacon', 1.1, 1.1],
  ['Nobix', 'garage-burger', ['Ranch Cup'], 'with-ranch-cup', 0.35, 0],
] as const)(
  '%s, %s with %j (%s at %d, charged %d): page, bag and order have the same prices',
  async (brand, id, names, topping, price, charged) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      signedIn: true,
      before({ catalog }) {
        const groups = catalog.menuOf(BRAND_IDS[brand]).products[id]?.modifiers ?? [];
        const modifiers = groups.map((group) => ({
          ...group,
          freeQuantity: charged ? group.freeQuantity : 9,
          // Give the default ingredients a price, too. The customer must not pay it.
          modifierItems: group.modifierItems?.map((item) => (item.defaultQuantity ? { ...item, price: 1 } : item)),
        }));
        catalog.changeProduct(id, { modifiers });
      },
    });
    const total = (app.read(app.select.product.byId(id)).defaultPrice ?? 0) + charged;

    await app.open('SINGLE_PRODUCT_DETAILS', { id });
    if (brand === 'Mervos') await app.press('PDP Modify Button');
    for (const name of names) await app.press(TILE[brand](name));
    const tile = screen.getByTestId(TILE[brand](names.at(-1) ?? ''));
    expect(tile).toHaveTextContent(charged ? new RegExp(`\\$${charged.toFixed(2)}`) : /^[^$]+$/);
    if (brand === 'Mervos') await app.press('Save');
    expect(priceOnButton()).toBeCloseTo(total);
    await app.press('Increase quantity');
    expect(priceOnButton()).toBeCloseTo(2 * total);
    await app.press('Decrease quantity');

    await app.press(/^PDP .+ - \$/);
    await app.open('BAG_SCREEN', undefined);
    const [linePrice] = screen.getAllByTestId(/-price$/);
    expect(linePrice).toHaveTextContent(`$${total.toFixed(2)}`);
    expect(textOfTestId('subTotalAmount')).toBe(`$${total.toFixed(2)}`);
    expect(await fetchBagPrice(app)).toBeCloseTo(total);

    await act(() => placeOrder(app));
    const products = [{ modifierGroups: listWith({ modifiers: listWith({ productId: topping, price }) }) }];
    expect(app.sandbox.requests('POST /bag/tally').at(-1)).toMatchObject({ body: { products } });
    expect(app.sandbox.requests('POST /order/submit')).toMatchObject([{ body: { orderData: { products } } }]);
  },
);

test.each([
  ['Mervos', 'cheddar-hearth', 'with-cheddar', 'Cheddar (2)'],
  ['ZAQ', 'rookie-burger', 'with-cheddar', 'Cheddar (2)'],
  ['Nobix', 'garage-burger', 'with-mustard', 'Mustard (2)'],
] as const)('%s, %s with two %s instead of the default one: one is charged, and the bag shows "%s"', async (...row) => {
  const [brand, id, topping, name] = row;
  const app = await openScreen('MENU', undefined, {
    brand,
    restaurant: true,
    before({ catalog }) {
      const groups = catalog.menuOf(BRAND_IDS[brand]).products[id]?.modifiers ?? [];
      const modifiers = groups.map((group) => ({
        ...group,
        maxQuantity: 9,
        modifierItems: group.modifierItems?.map((item) =>
          item.modifierProductId === topping ? { ...item, price: 1.5, maxQuantity: 2 } : item,
        ),
      }));
      catalog.changeProduct(id, { modifiers });
    },
  });
  const modifierGroups = collectProductSelectedModifiers(app.read(app.select.product.filledModifiers(id)));
  for (const chosen of modifierGroups.flatMap(({ modifiers = [] }) => modifiers)) {
    if (chosen.productId === topping) chosen.quantity = 2;
  }
  await act(async () => app.add(id, { modifierGroups }));
  const total = (app.read(app.select.product.byId(id)).defaultPrice ?? 0) + 1.5;

  await app.open('BAG_SCREEN', undefined);
  expect(screen.getByText(new RegExp(name.replace(/[()]/g, '.')))).toBeOnTheScreen();
  expect(textOfTestId('subTotalAmount')).toBe(`$${total.toFixed(2)}`);
  expect(await fetchBagPrice(app)).toBeCloseTo(total);
});

test('the list for a required choice at ZAQ also shows the prices of this dish', async () => {
  const id = 'fast-break-chicken';
  const app = await openScreen('MENU', undefined, {
    brand: 'ZAQ',
    restaurant: true,
    before({ catalog }) {
      const groups = catalog.menuOf(BRAND_IDS.ZAQ).products[id]?.modifiers ?? [];
      const modifiers = groups.map((group) => ({
        ...group,
        minQuantity: group.productGroupId === 'add-toppings' ? 1 : group.minQuantity,
      }));
      catalog.changeProduct(id, { modifiers });
    },
  });
  await app.open('SINGLE_PRODUCT_DETAILS', { id });
  await app.press(/^PDP .+ - \$/);
  expect(screen.getByTestId(TILE.Mervos('Bacon'))).toHaveTextContent(/\$0\.90/);
});
