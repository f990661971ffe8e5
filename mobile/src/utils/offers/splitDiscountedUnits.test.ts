import { splitDiscountedUnits } from './splitDiscountedUnits';

const on = (lineItemId: number, amount: number, quantity?: number) => ({ lineItemId, amount, quantity });

test.each([
  ['one unit of three', [{ amount: 2, appliedItems: [on(101, 2, 1)] }], ['1 -2', '2 -0']],
  ['two units, by the amount for one', [{ amount: 4, appliedItems: [on(101, 2, 2)] }], ['2 -2', '1 -0']],
  ['two units, by the amount for both', [{ amount: 4, appliedItems: [on(101, 4, 2)] }], ['2 -2', '1 -0']],
  [
    'two discounts, each on a unit of its own',
    [
      { code: 'a', appliedItems: [on(101, 2)] },
      { code: 'b', appliedItems: [on(101, 1)] },
    ],
    ['1 -2', '1 -1', '1 -0'],
  ],
  [
    'a second discount on every unit',
    [{ code: 'a', appliedItems: [on(101, 2, 3)] }, { appliedItems: [on(101, 1, 3)] }],
    ['3 -3'],
  ],
  ['another line, and a fee', [{ appliedItems: [on(201, 2), { menuItemId: 'DELIVERY', amount: 3 }] }], ['3 -0']],
])('a discount on %s', (_, discounts, units) => {
  const line = { lineItemId: 101, productId: 'burger', price: 5, quantity: 3 };
  expect(splitDiscountedUnits([line], discounts).map(({ quantity, saving }) => `${quantity} -${saving}`)).toEqual(
    units,
  );
});
