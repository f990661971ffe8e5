import '../../../../testing/asZAQ';
import { type AnyModifierGroup, EBogoTypes, EProductTagValues } from '@corvane/core';
import { act, renderHook } from '@testing-library/react-native';
import { aChild, aChoice, aGroup, aMenu, anItem, chosen, FIXED, SOLD_OUT } from '../../../testing/menuBuilders';
import { renderHookWithMenu } from '../../../testing/renderHookWithMenu';
import { useGetModifiersAvailable } from '../../screens/modifiers/sauces/useGetModifiersAvailable';
import { useProductTagItemTypeWithModifierGroupType } from '../../screens/product/nobix/combo/useProductTagItemTypeWithModifierGroupType';
import { useDealProductModifiers, useProductModifiers } from '../../screens/product/shared/useProductModifiers';
import { useSelectedComboPriceAndCalories, useSelectedItemPriceAndCalories } from './priceAndCalories';
import { useBogoLabel } from './useBogoLabel';
import { useIsProductAvailable } from './useIsProductAvailable';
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
        aGroup('recipe', [anItem('ranch', FIXED)]),
        aGroup('dips', [anItem('ranch', FIXED), anItem('queso')], { maxQuantity: 2 }),
      ],
    },
    ranch: {},
    queso: { nutritionData: { calories: '80' } },
    out: SOLD_OUT,
    lacking: { modifiers: [aGroup('recipe', [anItem('out', FIXED), anItem('ranch')], { minQuantity: 1 })] },
    combo: comboOf('wings'),
    brokenCombo: comboOf('gone', 'wings'),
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

test("new groups carry a product's choices over, and start a deal item's over", () => {
  const groupsWith = (id: string) => [aGroup('top', [anItem('bacon'), anItem(id, { defaultQuantity: 1 })])];
  const { result, rerender } = renderHook(
    (groups: AnyModifierGroup[]) => ({ product: useProductModifiers(groups), deal: useDealProductModifiers(groups) }),
    { initialProps: groupsWith('onion') },
  );
  const selections = () => Object.values(result.current).map(({ selectedModifiers }) => selectedModifiers);
  act(() => {
    for (const choice of Object.values(result.current)) choice.onModifiersChange(chosen('top', 'bacon', 'onion'));
  });

  rerender(groupsWith('onion'));
  expect(selections()).toEqual([chosen('top', 'bacon', 'onion'), chosen('top', 'bacon', 'onion')]);
  rerender(groupsWith('leek'));
  expect(selections()).toEqual([chosen('top', 'bacon', 'leek'), chosen('top', 'leek')]);
  act(() => result.current.product.setToDefault());
  expect(result.current.product.selectedModifiers).toEqual(chosen('top', 'leek'));
});

test('sections hold what can be changed, of the groups asked for', () => {
  expect(resultOf(() => useSectionedModifiers('wings', []))).toMatchObject([
    { title: { productGroupId: 'dips', name: 'Dips', maxQuantity: 2 }, data: [{ displayName: 'queso' }] },
  ]);
  expect(resultOf(() => useSectionedModifiers('wings', ['recipe']))).toEqual([]);
});

test.each([
  [[anItem('ranch'), anItem('wings')], true],
  [[anItem('ranch'), anItem('gone')], false],
  [undefined, undefined],
])('whether a modifier has modifiers of its own (%#)', (items, answer) => {
  expect(resultOf(() => useGetModifiersAvailable(items))).toBe(answer);
});

test.each([
  [false, ['wings', 'ranch', 'combo']],
  [true, ['wings', 'lacking']],
])('the products that can be made, judged by selections: %s', (judgesSelections, expected) => {
  const isAvailable = resultOf(() => useIsProductAvailable(menu.products, judgesSelections));
  expect(['wings', 'ranch', 'out', 'gone', 'lacking', 'combo', 'brokenCombo'].filter(isAvailable)).toEqual(expected);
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

test('a two-for-one product states its total only where its size is a number', () => {
  expect(['bogo', 'bogoLarge', 'six'].map((productId) => resultOf(() => useBogoLabel({ productId })).total)).toEqual([
    '(12 Total)',
    '',
    '',
  ]);
});

test.each([
  [{ ITEM_TYPE: EProductTagValues.KIDS_ITEM }, 'DRINKS', true],
  [{ ITEM_TYPE: EProductTagValues.KIDS_ITEM }, 'Sauces', false],
  [{}, 'DRINKS', false],
])("a combo tagged %j with a slot of %s offers kids' drinks: %s", (tags, MODIFIER_GROUP_TYPE, isOffered) => {
  const milk = { id: 'milks', products: [{ id: 'small-milk' }, { id: 'milk', metadata: { MODIFIER_GROUP_TYPE } }] };
  const options = {
    productGroup: { products: [{ id: 'sodas', products: [{ id: 'cola' }] }, milk] },
    selectedProduct: aChild('milk'),
    modifierGroupTypeCollections: ['DRINKS'],
    tagsItemTypeCollections: [EProductTagValues.KIDS_ITEM],
    tags,
  };
  expect(resultOf(() => useProductTagItemTypeWithModifierGroupType(options))).toEqual({
    totalProductInGroup: 2,
    isModifierItemTagsWithGroupTypeAvailable: isOffered,
    selectedProductInProductGroup: [milk],
  });
});

test('live prices: a two-for-one product doubles its own calories, and a ZAQ combo ignores a base price', () => {
  const modifierGroups = chosen('dips', aChoice('queso', { price: 0.89 }));
  const single = { id: 'wings', price: 9.99, selectedModifiers: modifierGroups };
  expect(resultOf(() => useSelectedItemPriceAndCalories(single))).toMatchObject({
    totalPrice: 10.88,
    totalCalories: 330,
  });
  expect(resultOf(() => useSelectedItemPriceAndCalories({ ...single, bogoLabel: 'BOGO' })).totalCalories).toBe(580);
  expect(resultOf(() => useSelectedItemPriceAndCalories({ id: 'ranch', price: 1 })).totalCalories).toBeUndefined();

  const children = [aChild('wings', { price: 7, modifierGroups })];
  expect(resultOf(() => useSelectedComboPriceAndCalories('combo', children, 20))).toMatchObject({
    totalPrice: 7.89,
    totalCalories: 330,
  });
});
