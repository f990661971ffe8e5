/*
 * Tests the review section through the whole checkout screen: its rows, line prices, discounts and
 * tips, for several brands. `openCheckout` runs `before` to prepare the catalog or the answers and
 * `arrange` to fill the bag, then the tests read the screen. Displayed amounts are compared with
 * each other and, in some tests, with the totals in the store. Tests that change the order after
 * opening call `priceBag` before they look at the tip again.
 */
import { sumOf } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { applyPromoCode, BURGER, priceBag } from '../../../../testing/checkout';
import { aChoice, aGroup, aModifier, aSelection, SOLD_OUT } from '../../../../testing/menuBuilders';
import { openCheckout, shownTotals, textOf } from '../../../../testing/openCheckout';
import type { App } from '../../../../testing/startApp';

/**
 * Strips the dollar sign but keeps a minus, so "-$1.99" becomes -1.99 and a discount lowers the
 * sum when rows are added up.
 */
const amountOf = (text = '') => Number(text.replace('$', ''));

test.each([
  {
    brand: 'Mervos',
    has: 'a promotional price and a deal',
    rows: ['Subtotal', 'Delivery Fee *', 'Discounts Applied', 'Tax'],
    arrange: ({ add, redeem }: App) => [add('garden-turkey'), redeem('set-price')],
  },
  {
    brand: 'ZAQ',
    has: 'a certificate, a promo code and a preselected tip',
    rows: ['Subtotal', 'Delivery Fee *', 'Discounts Applied', 'Promo Code', 'Tips', 'Tax'],
    arrange: (app: App) => {
      // Three bundles are added here, and the promo code is applied to the bag afterwards.
      app.add('kickoff-bundle', { quantity: 3 });
      return applyPromoCode(app, 'ONTHEHOUSE');
    },
  },
  {
    brand: 'ZAQ',
    has: 'a code that waives the fee',
    rows: ['Subtotal', 'Delivery Fee *', 'Tips', 'Tax'],
    arrange: (app: App) => applyPromoCode(app, 'NOFEES'),
  },
  {
    brand: 'Nobix',
    has: 'a deal, an automatic discount and a preselected tip',
    rows: ['Subtotal', 'Delivery Fee', 'Discount Applied', 'Driver Tip', 'Tax'],
    arrange: ({ add, redeem }: App) => [add('cheese-dippers'), redeem('set-price')],
  },
] as const)("the rows of $brand's delivery with $has add up to what is charged", async ({ brand, rows, arrange }) => {
  const { read, select } = await openCheckout({ brand, isDelivery: true, arrange });
  // `Total` is taken out, because the remaining rows have to add up to it. Leaving it in would
  // count the order twice.
  const { Total, ...others } = shownTotals();

  // Comparing arrays checks the order of the rows as well as their names.
  expect(Object.keys(others)).toEqual(rows);
  // Adding decimals in floating point can leave a tiny remainder, so the sum is compared
  // approximately. The total is a single parsed amount and can be compared exactly below.
  expect(sumOf(Object.values(others), amountOf)).toBeCloseTo(amountOf(Total));
  expect(amountOf(Total)).toBe(read(select.tally.totalAmount));
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s says what was taken off, also once it has run out',
  async (brand) => {
    const dish = BURGER[brand];
    await openCheckout({
      brand,
      before({ catalog }) {
        // The topping comes with the dish by default, once. Ordering it with quantity 0 below is
        // therefore a removal, which the review has to mention.
        catalog.changeProduct(dish, { modifiers: [aGroup('top', [aModifier('with-bacon', { defaultQuantity: 1 })])] });
        // The topping is sold out as well, so the test proves that the removal is still shown for
        // a product that cannot be ordered.
        catalog.changeProduct('with-bacon', SOLD_OUT);
      },
      arrange({ add, dispatch, slices }) {
        // Empties the bag first, so that the customized dish is its only line.
        dispatch(slices.bag.actions.clearBag());
        add(dish, { modifierGroups: aSelection('top', aChoice('with-bacon', { quantity: 0 })) });
      },
    });
    expect(screen.getByText(/^(No|Remove) Bacon/)).toBeOnTheScreen();
  },
);

test("a Nobix line counts each topping once, so that the lines' prices make the subtotal", async () => {
  await openCheckout({
    brand: 'Nobix',
    arrange({ add, read, select }) {
      const groups = read(select.product.byId('garage-burger')).modifiers ?? [];
      // A topping here has a price and can be taken more than once. The defaults make an item
      // without a price or without a maximum fail the check.
      const isTopping = ({ price = 0, maxQuantity = 1 }) => price > 0 && maxQuantity > 1;
      const group = groups.find(({ modifierItems }) => modifierItems?.some(isTopping));
      const { modifierProductId: productId = '', price } = group?.modifierItems?.find(isTopping) ?? {};
      // The group is sent with only this one topping, at quantity 2, to expose a price that is
      // multiplied once too often.
      const modifierGroups = [
        { productId: group?.productGroupId ?? '', modifiers: [{ productId, price, quantity: 2 }] },
      ];
      // Both the burger and its topping have quantity 2, so counting the topping in its own line
      // and again in the burger's line would make the sum exceed the subtotal.
      add('garage-burger', { quantity: 2, modifierGroups });
    },
  });
  // `getByText` throws unless exactly one text in the block has a dollar sign, so this also checks
  // that each line shows a single price.
  const prices = screen.getAllByTestId(/-reviewOrderItemPrice$/).map((block) => within(block).getByText(/\$/));

  expect(screen.getByTestId(/^Garage Burger-.*2.*-name$/)).toBeOnTheScreen();
  expect(sumOf(prices, (price) => amountOf(textOf(price)))).toBeCloseTo(amountOf(shownTotals().Subtotal));
});

test.each([
  { brand: 'Mervos', dishes: ['garden-turkey', 'mini-pork'], shown: ['$1.49', '$2.19'] },
  { brand: 'ZAQ', dishes: ['stadium-nachos'], shown: ['$9.99', '$11.99'] },
] as const)(
  '$brand shows a lowered price over the regular one, and the regular ones make the subtotal',
  async (row) => {
    await openCheckout({
      brand: row.brand,
      now: '2026-06-10T14:30:00-05:00',
      arrange({ add }) {
        for (const dish of row.dishes) add(dish);
      },
    });
    // Yields one list of amounts for each line, in the order in which they appear on the screen.
    const prices = screen
      .getAllByTestId(/-reviewOrderItemPrice$/)
      .map((block) => within(block).getAllByText(/\$/).map(textOf));

    // Only the last line is checked for both amounts, the lowered price first and the regular one
    // after it.
    expect(prices.at(-1)).toEqual(row.shown);
    // The last amount of a line is the regular price. Taking the last also works for a line that
    // shows just one amount.
    expect(sumOf(prices, (ofLine) => amountOf(ofLine.at(-1)))).toBeCloseTo(amountOf(shownTotals().Subtotal));
  },
);

test.each([false, true])('a deal lowers the price of its dish (sent with a minus: %s)', async (hasMinus) => {
  await openCheckout({
    // Switches the form of the back end's answers, and both forms must lead to the same prices on
    // the screen.
    before: ({ answers }) => answers.setOther(hasMinus),
    arrange: ({ redeem }) => redeem('set-price'),
  });
  const prices = within(screen.getByTestId(/-reviewOrderItemPrice$/)).getAllByText(/\$/);

  // The regular price of $4.99 less the deal's $1.99 gives $3.00. The discount row shows one minus
  // in both cases.
  expect(prices.map(textOf)).toEqual(['$3.00', '$4.99']);
  expect(shownTotals()['Discounts Applied']).toBe('-$1.99');
});

test('a ZAQ tip, which comes in "USD", can be preset, typed, too high or none', async () => {
  const { press, fill } = await openCheckout({ brand: 'ZAQ', before: ({ answers }) => answers.setOther(true) });
  const typeTip = async (amount: string) => {
    await fill(/^customTipInput/, amount);
    // Leaving the field hands the typed amount over once more, as it does when a customer moves
    // on.
    fireEvent(screen.getByTestId(/^customTipInput/), 'blur');
  };

  await press('$2.20');
  // The order without a tip costs $13.11, so $2.20 makes $15.31. The later steps use the same
  // base: $4.50 makes $17.61, and no tip leaves $13.11.
  expect(shownTotals()).toMatchObject({ Tips: '$2.20', Total: '$15.31' });

  await press(/^tipTextField/);
  await typeTip('50');
  // 50 is above the maximum of 39, so the message appears and payment is blocked until a lower
  // amount is typed.
  expect(screen.getByText('The maximum allowable tip amount is $39')).toBeOnTheScreen();
  expect(screen.getByTestId(/payWithSavedCardButton/)).toBeDisabled();

  await typeTip('4.5');
  expect(shownTotals()).toMatchObject({ Tips: '$4.50', Total: '$17.61' });
  expect(screen.getByTestId(/payWithSavedCardButton/)).toBeEnabled();

  await press('NO TIP');
  expect(shownTotals()).toMatchObject({ Tips: '$0.00', Total: '$13.11' });
});

// `stays` is the tip after pricing the same bag again, `doubled` the tip after one more of the
// first item. Only the percentage follows the food, from $2.20 to $4.40. A typed amount, even 0,
// and a fixed $2 remain as they were.
test.each([
  { brand: 'ZAQ', isDelivery: true, does: 'types 0', tip: '0', stays: '$0.00', doubled: '$0.00' },
  { brand: 'ZAQ', isDelivery: false, does: 'takes 20 %', tip: '$2.20', stays: '$2.20', doubled: '$4.40' },
  { brand: 'Nobix', isDelivery: true, does: 'types 1.5', tip: '1.5', stays: '$1.50', doubled: '$1.50' },
  { brand: 'Nobix', isDelivery: false, does: 'takes $2', tip: '$2', stays: '$2.00', doubled: '$2.00' },
] as const)('$brand keeps the tip of a customer who $does, also for more food', async (row) => {
  const { brand, isDelivery, tip, stays, doubled } = row;
  const app = await openCheckout({ brand, isDelivery });
  const shownTip = () => Object.entries(shownTotals()).find(([name]) => name.includes('Tip'))?.[1];
  // A `tip` with a dollar sign is the label of a button to press. Without one, it is an amount to
  // type into the custom field.
  if (tip.startsWith('$')) await app.press(tip);
  else {
    await app.press(/^tipTextField/);
    await app.fill(/^customTipInput/, tip);
    fireEvent(screen.getByTestId(/^customTipInput/), 'blur');
  }
  // Prices the unchanged bag first, to show that a new price alone does not replace the customer's
  // choice.
  await act(() => priceBag(app));
  expect(shownTip()).toBe(stays);

  const [line] = app.read(app.select.bag.items);
  await act(async () => app.dispatch(app.slices.bag.actions.incrementBagItem(line?.lineItemId ?? 0)));
  await act(() => priceBag(app));
  expect(shownTip()).toBe(doubled);
  expect(shownTotals().Total).toBe(inDollars(app.read(app.select.tally.totalAmount)));
});

test.each(['ZAQ', 'Nobix'] as const)('%s suggests a new tip when a delivery becomes a pickup', async (brand) => {
  const app = await openCheckout({ brand, isDelivery: true });
  const tip = () => app.read(app.select.tally.chargedTip);
  const typeTip = async () => {
    await app.press(/^tipTextField/);
    await app.fill(/^customTipInput/, '4.5');
    fireEvent(screen.getByTestId(/^customTipInput/), 'blur');
  };
  await typeTip();
  expect(tip()).toBe(4.5);

  // Turns the delivery into a pickup. After the next pricing the typed 4.5 is gone and the charged
  // tip is 0.
  await act(async () => app.dispatch(app.core.changeOrderPlace({})));
  await act(() => priceBag(app));
  expect(tip()).toBe(0);

  await typeTip();
  // Choosing a restaurant for the pickup is not such a change, so a tip typed beforehand survives
  // it.
  await act(() => app.pickRestaurant(brand === 'ZAQ' ? '2046' : '3046'));
  await act(() => priceBag(app));
  expect(tip()).toBe(4.5);
});

test('a second press takes a Nobix tip back', async () => {
  const { press } = await openCheckout({ brand: 'Nobix' });

  await press('$2');
  expect(shownTotals().Tip).toBe('$2.00');
  await press('$2');
  // The row stays and shows $0.00, because the tip options are still on offer.
  expect(shownTotals().Tip).toBe('$0.00');
});
