import { createOrderProductsQuantityNameString } from './orderSummary';

test('the summary of an order names a product that left the menu', () => {
  const items = [
    { productId: 'fries', quantity: 2, description: 'FRIES MD' },
    { productId: 'shake', quantity: 1, description: 'Old shake' },
    { productId: 'gone', quantity: 1 },
  ];
  expect(createOrderProductsQuantityNameString({ fries: { displayName: 'Fries' } }, items)).toBe(
    '2 x Fries, 1 x Old shake',
  );
});
