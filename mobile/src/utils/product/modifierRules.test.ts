import { aChoice, aGroup, aMenu, anItem, chosen } from '../../../testing/menuBuilders';
import { getProductsWithOptionalCondiments } from './changedCondiments';
import { stepperState, togglePress } from './modifierPress';
import { getPreservedModifiers } from './preservedModifiers';
import { getAvailableSelectedModifiers } from './selectionAvailability';

const FIXED = { minQuantity: 1, defaultQuantity: 1, maxQuantity: 1 };
const bacon = anItem('bacon');
const holding = (quantities: Record<string, number>) =>
  chosen('top', ...Object.entries(quantities).map(([id, quantity]) => aChoice(id, { quantity })));
const groupOf = (minQuantity: number, maxQuantity: number) =>
  aGroup('top', [bacon, anItem('egg'), anItem('patty', FIXED)], { minQuantity, maxQuantity });

test.each`
  min  | max  | held                    | keepsMinimum | outcome
  ${0} | ${2} | ${{ egg: 1 }}           | ${false}     | ${'add'}
  ${0} | ${1} | ${{ egg: 1 }}           | ${false}     | ${'refuse'}
  ${1} | ${1} | ${{ egg: 1 }}           | ${false}     | ${'chooseAlone'}
  ${1} | ${1} | ${{ patty: 1 }}         | ${false}     | ${'refuse'}
  ${1} | ${1} | ${{ bacon: 1 }}         | ${false}     | ${'nothing'}
  ${1} | ${3} | ${{ bacon: 2 }}         | ${false}     | ${'remove'}
  ${1} | ${3} | ${{ bacon: 2 }}         | ${true}      | ${'nothing'}
  ${1} | ${3} | ${{ bacon: 2, egg: 1 }} | ${true}      | ${'remove'}
`('a press on bacon in a group of $min to $max with $held: $outcome', ({ min, max, held, keepsMinimum, outcome }) => {
  expect(togglePress(holding(held), groupOf(min, max), bacon, { keepsMinimum })).toBe(outcome);
});

test.each`
  held                    | canDecrease | canIncrease
  ${{}}                   | ${false}    | ${true}
  ${{ bacon: 3 }}         | ${true}     | ${false}
  ${{ bacon: 2, egg: 3 }} | ${true}     | ${false}
`('the stepper of an item of at most 3, in a group of 5 with $held', ({ held, ...state }) => {
  expect(stepperState(holding(held), groupOf(0, 5), bacon)).toEqual(state);
});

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

test('what has run out, itself or in another intensity, is not served; a removal stays on record', () => {
  const menu = aMenu({ onion: 0, egg: { isAvailable: false }, bacon: { relatedProducts: ['egg'] } });
  expect(getAvailableSelectedModifiers(holding({ onion: 0, egg: 1, bacon: 1, gone: 1 }), menu)).toEqual(
    holding({ onion: 0 }),
  );
});

test('only condiments that are wanted in a new number are reported', () => {
  const condiments = ['salt', 'mayo', 'mustard'].map((id) => ({ id }));
  const report = getProductsWithOptionalCondiments({ salt: 2, mayo: 1 }, condiments, { salt: 2, mayo: 0, mustard: 1 });
  expect(report.productsWithOptionalCondiments).toEqual([{ productId: 'mustard', quantity: 1, price: 0 }]);
});
