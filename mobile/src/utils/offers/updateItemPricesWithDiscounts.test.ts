import { updateItemPricesWithDiscounts } from './updateItemPricesWithDiscounts';

it('takes every saving off the line that it names, and leaves the given lines as they are', () => {
  const lines = [
    { lineItemId: 101, price: 5.99 },
    { lineItemId: 201, price: 2 },
  ];
  const discounts = [
    { appliedItems: [{ lineItemId: 101, amount: 1 }] },
    {},
    { appliedItems: [{ lineItemId: 101, amount: '0.5' }] },
  ];

  expect(updateItemPricesWithDiscounts(lines, discounts)?.map(({ price }) => price)).toEqual([4.49, 2]);
  expect(lines[0]?.price).toBe(5.99);
  expect(updateItemPricesWithDiscounts(lines, [])).toBe(lines);
});
