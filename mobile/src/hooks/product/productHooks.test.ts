import '../../../../testing/asZAQ';
import { EBogoTypes } from '@corvane/core';
import { aChoice, aComboItem, aGroup, aMenu, aModifier, aSelection, FIXED } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useSelectedComboPriceAndCalories, useSelectedItemPriceAndCalories } from './priceAndCalories';
import { useBogoLabel } from './useBogoLabel';
import { useModifiersIntoDisplayItems } from './useModifiersIntoDisplayItems';
import { useSectionedModifiers } from './useSectionedModifiers';

const comboOf = (...ids: string[]) => ({
  hasChildItems: true,
  childProducts: [{ isEntree: true, defaultProductId: 'wings', products: ids.map((id) => ({ id })) }],
});
const sized = (size: string) => ({ size, relatedProducts: ['wings'] });
const menu = {
  products: aMenu({
    wings: {
      nutritionData: { calories: '250' },
      modifiers: [
        aGroup('recipe', [aModifier('ranch', FIXED)]),
        aGroup('dips', [aModifier('ranch', FIXED), aModifier('queso')], { maxQuantity: 2 }),
      ],
    },
    ranch: {},
    queso: { nutritionData: { calories: '80' } },
    combo: comboOf('wings'),
    six: sized('6'),
    bogo: { ...sized('6'), bogoType: EBogoTypes.BOGO },
    bogoLarge: { ...sized('L'), bogoType: EBogoTypes.BOGO },
    oneSize: { size: '6' },
    noSize: sized('N'),
    hiddenSize: sized('H'),
  }),
  productGroups: { dips: { name: 'Dips' } },
  sizeGroups: {
    6: { name: '6', sequence: 1 },
    L: { name: 'Large' },
    N: { name: 'None' },
    H: { name: 'Each', sequence: 10000 },
  },
};
const resultOf = <Result>(hook: () => Result) => renderHookWithMenu(menu, hook).result.current;

test('sections contain what can be changed, from the requested groups', () => {
  expect(resultOf(() => useSectionedModifiers('wings', []))).toMatchObject([
    { title: { productGroupId: 'dips', name: 'Dips', maxQuantity: 2 }, data: [{ displayName: 'queso' }] },
  ]);
  expect(resultOf(() => useSectionedModifiers('wings', [], ['recipe']))).toEqual([]);
});

test.each([
  ['six', true, ['•  6 ']],
  ['bogo', true, ['•  6 +6 free ']],
  ['six', false, []],
  ['oneSize', true, []],
  ['noSize', true, []],
  ['hiddenSize', true, []],
])('the rows of %s, with its size: %s', (id, showsSize, sizeRows: string[]) => {
  const modifiers = [{ string: 'queso (3)', price: 0.5, quantity: 3 }];
  expect(
    resultOf(() => useModifiersIntoDisplayItems('Wings', id, modifiers, showsSize)).displayModifierItems,
  ).toMatchObject([
    ...sizeRows.map((string) => ({ string, price: 0, quantity: 0 })),
    { string: 'queso (3)', parentItemName: 'Wings', price: 1.5 },
  ]);
});

test('a buy-one-get-one product shows its total only if its size is a number', () => {
  expect(['bogo', 'bogoLarge', 'six'].map((productId) => resultOf(() => useBogoLabel({ productId })).total)).toEqual([
    '(12 Total)',
    '',
    '',
  ]);
});

test('a buy-one-get-one product doubles only its own calories, and a ZAQ combo ignores a base price', () => {
  const modifierGroups = aSelection('dips', aChoice('queso', { price: 0.89 }));
  const single = { id: 'wings', price: 9.99, selectedModifiers: modifierGroups };
  expect(resultOf(() => useSelectedItemPriceAndCalories(single))).toMatchObject({
    totalPrice: 10.88,
    totalCalories: 330,
  });
  expect(resultOf(() => useSelectedItemPriceAndCalories({ ...single, bogoLabel: 'BOGO' })).totalCalories).toBe(580);
  expect(resultOf(() => useSelectedItemPriceAndCalories({ id: 'ranch', price: 1 })).totalCalories).toBeUndefined();

  const children = [aComboItem('wings', { price: 7, modifierGroups })];
  expect(resultOf(() => useSelectedComboPriceAndCalories('combo', children, 20))).toMatchObject({
    totalPrice: 7.89,
    totalCalories: 330,
  });
});
