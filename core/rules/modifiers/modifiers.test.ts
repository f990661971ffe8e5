import { EModifierGroupType } from '../../domain/enums/modifiers';
import type { SelectedModifier } from '../../domain/records/bagLine';
import { aProduct, productsOf } from '../../testing/builders';
import { getPreservedModifiers, upgradeModifiers } from './carryOver';
import { createModifiersCollection } from './collections';
import { convertExtraModifiers } from './convertExtraModifiers';
import { type FilledModifierItem, fillModifiers } from './fillModifiers';
import { filterModifierItemsSoSAware, sauceVariantOf } from './sauces';

const item = (modifierProductId: string, fields?: Partial<FilledModifierItem>): FilledModifierItem => ({
  modifierProductId,
  defaultQuantity: 0,
  minQuantity: 0,
  maxQuantity: 3,
  isAvailable: true,
  ...fields,
});
const fixed = (id: string) => item(id, { defaultQuantity: 1, minQuantity: 1, maxQuantity: 1 });
const chosen = (productId: string, quantity = 1): SelectedModifier => ({ productId, quantity });
const idsOf = (items: FilledModifierItem[]) => items.map(({ modifierProductId }) => modifierProductId);

test("a group gets its details from the menu, and an item's own price comes before its product's", () => {
  const modifierItems = [
    { modifierProductId: 'bacon', price: 1, modifierItems: [{ modifierProductId: 'extra' }] },
    { modifierProductId: 'gone' },
  ];
  const bacon = aProduct({ id: 'bacon', displayName: 'Bacon', size: 'L', tags: {}, nutritionData: { calories: '80' } });
  const extra = aProduct({ id: 'extra', defaultPrice: 2 });
  const burger = aProduct({ modifiers: [{ productGroupId: 'g', modifierItems }] });

  const [group] = fillModifiers(burger, productsOf(bacon, extra), { g: { name: 'Toppings' } });

  expect(group?.displayName).toBe('Toppings');
  expect(group?.modifierItems).toEqual([
    {
      ...modifierItems[0],
      displayName: 'Bacon',
      defaultPrice: 1,
      calories: '80',
      sizeGroupId: 'L',
      isAvailable: true,
      modifierItems: [{ modifierProductId: 'extra', price: 2, isAvailable: true }],
    },
    { modifierProductId: 'gone', displayName: '', calories: '0' },
  ]);
});

test.each<[string, SelectedModifier[] | undefined, number | undefined, SelectedModifier[]]>([
  ['without a saved group, the defaults', undefined, undefined, [chosen('cheese')]],
  ['at most the allowed quantity', [chosen('cheese', 5)], undefined, [chosen('cheese', 3)]],
  ['a removed default stays removed', [chosen('cheese', 0)], undefined, [chosen('cheese', 0)]],
  [
    'a modifier that is no longer offered is dropped',
    [chosen('gone'), chosen('ham')],
    2,
    [chosen('ham'), chosen('cheese', 0)],
  ],
  ['an intensity is kept', [chosen('easy-ice')], undefined, [chosen('easy-ice'), chosen('cheese', 0)]],
  ['a replaced default does not return', [chosen('ham')], 1, [chosen('ham'), chosen('cheese', 0)]],
  [
    'a replaced default does not return, although its replacement is no longer offered',
    [chosen('gone')],
    1,
    [chosen('cheese', 0)],
  ],
])('reopening a selection: %s', (_, saved, maxQuantity, modifiers) => {
  const ice = item('ice', { defaultQuantity: 1, modifierItems: [item('easy-ice')] });
  const modifierItems = [item('cheese', { defaultQuantity: 1 }), item('ham'), ice, fixed('bun')];
  const selection = [{ productId: saved ? 'g' : 'old-group', modifiers: saved }];

  expect(upgradeModifiers(selection, [{ productGroupId: 'g', maxQuantity, modifierItems }], 'none')).toEqual([
    { productId: 'g', modifiers: [...modifiers, chosen('bun')] },
  ]);
});

test('a topping that the menu has moved to another group stays on the dish, or stays removed', () => {
  const groupsWith = (recipe: string[], sauces: string[]) =>
    Object.entries({ recipe, sauces }).map(([productGroupId, ids]) => ({
      productGroupId,
      modifierItems: ids.map((id) => item(id, { defaultQuantity: 1 })),
    }));
  const saved = [
    { productId: 'recipe', modifiers: [chosen('cheese'), chosen('mayo'), chosen('relish', 0)] },
    { productId: 'sauces', modifiers: [chosen('ketchup')] },
  ];

  expect(upgradeModifiers(saved, groupsWith(['cheese'], ['ketchup', 'mayo', 'relish']), 'none')).toEqual([
    { productId: 'recipe', modifiers: [chosen('cheese')] },
    { productId: 'sauces', modifiers: [chosen('mayo'), chosen('relish', 0), chosen('ketchup')] },
  ]);
});

test('a removed topping stays removed after a change to a size without this topping, and back', () => {
  const recipe = (...ids: string[]) => [
    {
      productGroupId: 'recipe',
      maxQuantity: ids.length,
      modifierItems: ids.map((id) => item(id, { defaultQuantity: 1 })),
    },
  ];
  const [small, large] = [recipe('cheese', 'pickles'), recipe('cheese')];
  const selection = [{ productId: 'recipe', modifiers: [chosen('cheese'), chosen('pickles', 0)] }];

  const inLarge = getPreservedModifiers(large, selection, small, 'none');
  expect(getPreservedModifiers(small, inLarge, large, 'none')).toEqual(selection);
});

test('items are sorted into fixed, preselected and editable ones, and intensities get the name of their group', () => {
  const ice = item('ice', { modifierItems: [item('easy-ice')] });
  const modifierItems = [fixed('bun'), item('cheese', { defaultQuantity: 1 }), ice];
  const products = productsOf(aProduct({ id: 'easy-ice', nutritionData: { calories: '0' } }));

  const { base, editable, predefined, intensityEditable } = createModifiersCollection(
    [{ productGroupId: 'g', freeQuantity: 2, modifierItems }],
    { ice: { name: 'Ice' } },
    products,
  );

  expect([base, editable, predefined].map(idsOf)).toEqual([['bun'], ['cheese', 'ice'], ['cheese']]);
  expect(editable[0]?.groupFreeQuantity).toBe(2);
  expect(intensityEditable).toMatchObject([{ displayName: 'Ice', nutritionData: { calories: '0' } }]);
});

const { SAUCES, MODIFICATIONS } = EModifierGroupType;

test.each`
  id                  | relatedItems                   | group            | variant
  ${'TEXAS-EMBER-RG'} | ${{ onSide: 'b', extra: 'c' }} | ${SAUCES}        | ${'reg'}
  ${'1'}              | ${{ onSide: '2' }}             | ${SAUCES}        | ${'reg'}
  ${'2'}              | ${{ reg: '1', extra: '3' }}    | ${SAUCES}        | ${'onSide'}
  ${'3'}              | ${{ reg: '1', onSide: '2' }}   | ${undefined}     | ${'extra'}
  ${'bbq-EX'}         | ${{ reg: 'bbq-RG' }}           | ${SAUCES}        | ${'extra'}
  ${'EMBEREX'}        | ${{ reg: 'EMBERRG' }}          | ${SAUCES}        | ${'extra'}
  ${'1001EX'}         | ${undefined}                   | ${SAUCES}        | ${'extra'}
  ${'ROSE-BORG-RG'}   | ${undefined}                   | ${SAUCES}        | ${'reg'}
  ${'TEXAS-EMBER'}    | ${undefined}                   | ${SAUCES}        | ${undefined}
  ${'bacon-EX'}       | ${undefined}                   | ${MODIFICATIONS} | ${undefined}
`('$id, which names $relatedItems, is the variant $variant', ({ id, relatedItems, group, variant }) => {
  expect(sauceVariantOf({ modifierProductId: id, relatedItems }, group)).toBe(variant);
});

test.each([
  ['regular', ['bbq-RG', 'hot-RG', 'bbq-OS', 'plain'], false, false, ['bbq-RG', 'hot-RG', 'plain']],
  ['on the side before extra', ['bbq-OS', 'hot-OS', 'bbq-EX', 'plain'], true, true, ['bbq-OS', 'hot-OS', 'plain']],
  ['extra, with no choice', ['bbq-RG', 'bbq-EX', 'plain'], false, true, ['bbq-EX']],
  ['without variants', ['plain', 'ranch'], false, false, ['plain', 'ranch']],
])('sauces offered: %s', (_, ids, isOnTheSide, isExtra, offered) => {
  const modifierItems = [
    fixed('house-RG'),
    item('out-RG', { isAvailable: false }),
    ...ids.map((id) => item(id, { withoutAnything: id === 'plain' })),
  ];
  const group = { productGroupId: 'g', modifierGroupType: SAUCES, modifierItems };
  expect(idsOf(filterModifierItemsSoSAware(group, { isOnTheSide, isExtra }).modifierItems)).toEqual(offered);
});

test('a chosen extra becomes a line with its own choices, its defaults, and the first item of each group that needs a choice', () => {
  const modifiers = [
    { productGroupId: 'dip', minQuantity: 2, modifierItems: [item('ranch', { defaultPrice: 0.5 }), item('blue')] },
    { productGroupId: 'salt', modifierItems: [item('sea', { defaultQuantity: 1 })] },
    { productGroupId: 'cut', minQuantity: 1, modifierItems: [item('thin')] },
  ];
  const extras = [{ productGroupId: 'g', modifierItems: [item('fries', { displayName: 'Fries', modifiers })] }];
  const cut = { productId: 'cut', modifiers: [chosen('thick')] };
  const fries = { ...chosen('fries', 2), price: 3, modifierGroups: [cut] };

  expect(convertExtraModifiers([{ productId: 'g', modifiers: [chosen('slaw', 0), fries] }], extras)).toEqual([
    {
      ...fries,
      displayName: 'Fries',
      modifierGroups: [
        cut,
        { productId: 'salt', modifiers: [chosen('sea')] },
        { productId: 'dip', modifiers: [{ ...chosen('ranch', 2), price: 0.5 }] },
      ],
    },
  ]);
});
