import { aChoice, aGroup, aMenu, anItem, chosen, FIXED, SOLD_OUT } from '../../../testing/menuBuilders';
import { getProductsWithOptionalCondiments } from './changedCondiments';
import { getPreservedModifiers } from './preservedModifiers';
import { getAvailableSelectedModifiers } from './soldOutChoices';

const holding = (quantities: Record<string, number>) =>
  chosen('top', ...Object.entries(quantities).map(([id, quantity]) => aChoice(id, { quantity })));

test('another size keeps removals and additions at its own prices, and drops what it lacks', () => {
  const large = [
    aGroup('recipe', [anItem('patty', FIXED), anItem('onion', { defaultQuantity: 1 })]),
    aGroup('top', [anItem('cheese', { modifierItems: [anItem('extra-cheese', { price: 0.9 })] }), anItem('onion')]),
  ];
  const previous = [
    ...chosen('recipe', aChoice('patty', { quantity: 2 }), aChoice('onion', { quantity: 0 })),
    ...chosen('top', aChoice('extra-cheese', { price: 0.5 }), 'onion', 'egg'),
  ];

  expect(getPreservedModifiers(large, chosen('recipe', 'patty', 'onion'), previous)).toEqual([
    ...chosen('recipe', 'patty', aChoice('onion', { quantity: 0 })),
    ...chosen('top', aChoice('extra-cheese', { price: 0.9 }), 'onion'),
  ]);
});

test.each([
  ['is replaced in a group of one', 1, { defaultQuantity: 1 }, ['pretzel']],
  ['comes along where there is room', 2, { defaultQuantity: 1 }, ['toasted', 'pretzel']],
  ['stays if the product is never without it', 1, FIXED, ['toasted', 'pretzel']],
])('on another size, a default of which nothing is recorded %s', (_, maxQuantity, toasted, left) => {
  const large = [aGroup('bun', [anItem('toasted', toasted), anItem('pretzel')], { maxQuantity })];
  expect(getPreservedModifiers(large, chosen('bun', 'toasted'), chosen('bun', 'pretzel'))).toMatchObject(
    chosen('bun', ...left),
  );
});

test('on another size, a further default comes along where the menu allows fewer than come with the product', () => {
  const defaults = ['onion', 'cheese'].map((id) => anItem(id, { defaultQuantity: 1 }));
  const large = [aGroup('top', defaults, { maxQuantity: 1 })];
  const asItComes = chosen('top', 'onion', 'cheese');
  expect(getPreservedModifiers(large, asItComes, chosen('top', 'onion'))).toEqual(asItComes);
});

test('what has run out, itself or in another intensity, is not served; a removal stays on record', () => {
  const menu = aMenu({ onion: 0, leek: SOLD_OUT, egg: SOLD_OUT, bacon: { relatedProducts: ['egg'] } });
  expect(getAvailableSelectedModifiers(holding({ onion: 0, leek: 0, egg: 1, bacon: 1, gone: 1 }), menu)).toEqual(
    holding({ onion: 0, leek: 0 }),
  );
});

test('only condiments that are wanted in a new number are reported', () => {
  const condiments = ['salt', 'mayo', 'mustard'].map((id) => ({ id }));
  const report = getProductsWithOptionalCondiments({ salt: 2, mayo: 1 }, condiments, { salt: 2, mayo: 0, mustard: 1 });
  expect(report.productsWithOptionalCondiments).toEqual([{ productId: 'mustard', quantity: 1, price: 0 }]);
});
