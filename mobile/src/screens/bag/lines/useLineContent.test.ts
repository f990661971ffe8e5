/*
 * Checks the prices that useLineContent gives for bag lines against the totals that the store
 * computes. Each test starts an app, fills its bag, renders the hook once per line and compares
 * the sum. The first test covers undiscounted lines of three brands, the second a reward together
 * with an automatic discount.
 */
import { roundPriceToString, sumOf } from '@corvane/core';
import { aChoice, aSelection } from '../../../../testing/menuBuilders';
import { renderHookOnScreen } from '../../../../testing/renderOnScreen';
import { type App, startApp } from '../../../../testing/startApp';

async function shownLines(app: App) {
  await app.settled();
  // requireActual returns the real module even where a mock is registered for it.
  const { useLineContent: useLinePrice } = jest.requireActual<typeof import('./useLineContent')>('./useLineContent');
  const shown = [];
  for (const line of app.read(app.select.bag.items)) {
    const { result, unmount } = await renderHookOnScreen(app, () => useLinePrice(line));
    shown.push(result.current);
    unmount();
  }
  return shown;
}

/** Returns a choice of two units of a topping that costs extra and isn't on the product by default. */
function twoPaidToppings(app: App, productId: string) {
  // A group's item can hold further items, so one level is flattened before filtering. The first
  // match wins.
  const [selection] = (app.read(app.select.menu.products)[productId]?.modifiers ?? []).flatMap((group) =>
    (group.modifierItems ?? [])
      .flatMap((item) => item.modifierItems ?? item)
      .filter(({ price, defaultQuantity }) => price && !defaultQuantity)
      .map(({ modifierProductId, price }) =>
        aSelection(group.productGroupId, aChoice(modifierProductId, { price, quantity: 2 })),
      ),
  );
  // Fails here if the menu has no such topping, because the test would otherwise go on without any
  // upcharge.
  expect(selection).toBeDefined();
  return selection;
}

test.each([
  ['Mervos', 'hearth-classic'],
  ['ZAQ', 'rookie-burger'],
  ['Nobix', 'cruiser-burger'],
] as const)('the lines of %s add up to the subtotal', async (brand, burger) => {
  const app = await startApp({ brand, restaurant: true });
  const combo = Object.values(app.read(app.select.menu.products)).find(({ hasChildItems }) => hasChildItems);
  // Quantities above 1 reveal a price that is counted per line and not per piece: here each
  // topping counts 3 × 2 = 6 times.
  app.add(burger, { quantity: 3, modifierGroups: twoPaidToppings(app, burger) });
  app.add(combo?.id ?? '', { quantity: 2 });

  const lines = await shownLines(app);

  expect(lines).toHaveLength(2);
  expect(roundPriceToString(sumOf(lines, ({ price }) => price))).toBe(app.read(app.select.bag.subtotals(false)));
});

test('Nobix strikes through the lines under a reward and an automatic discount, and names both', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true, restaurant: true });
  app.add('cruiser-burger');
  app.add('cheese-dippers');
  app.add('fudge-sundae');
  app.redeem('set-price');
  await app.settled();

  const lines = await shownLines(app);

  // The names follow the order in which the products were added. The sundae has no offer, hence
  // undefined.
  expect(lines.map(({ offerName, autoDiscountName }) => offerName ?? autoDiscountName)).toEqual([
    '$3 Cruiser Burger',
    '$1 Off Cheese Dippers',
    undefined,
  ]);
  // A line without a discount has no newPrice and counts with its normal price.
  const paid = sumOf(lines, ({ price, newPrice }) => newPrice ?? price);
  expect(paid).toBeCloseTo(Number(app.read(app.select.bag.discount).discountedPrice));
});
