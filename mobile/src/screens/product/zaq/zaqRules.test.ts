/*
 * Tests the rules for modifier groups as plain functions, without a screen or a store. Small
 * builders make a group, its items and a selection, which belong together through the shared id
 * `group`. The tables then cover what a tap does, how many tiles are shown and in which order,
 * which sauce variants are offered, and what remains of a selection when something has sold out.
 */
import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  type MenuProducts,
  type SelectedModifierGroup,
  upgradeModifiers,
} from '@corvane/core';
import { offeredGroupOf } from '../../../utils/product/sauceRules';
import { withoutOptionalSoldOut } from '../../../utils/product/soldOutChoices';
import { getMaxTileCount, getTapOutcome, sortLike, sortTiles } from './groups/tileRules';

const { SAUCES, MODIFICATIONS, DRINKS } = EModifierGroupType;

/**
 * Two ids have a meaning: `gone` is sold out and `none` stands for taking nothing. `fields` comes
 * last, so a test can override both.
 */
const item = (id: string, fields?: Partial<FilledModifierItem>): FilledModifierItem => ({
  modifierProductId: id,
  isAvailable: id !== 'gone',
  withoutAnything: id === 'none',
  ...fields,
});

const groupOf = (type: EModifierGroupType, ids: string[], fields?: Partial<AnyModifierGroup>): AnyModifierGroup => ({
  productGroupId: 'group',
  modifierGroupType: type,
  modifierItems: ids.map((id) => item(id)),
  ...fields,
});

/**
 * Builds a selection for the one group of these tests. A quantity of 0 stays in the list as an
 * entry, which is different from having no entry.
 */
const choosing = (quantities: Record<string, number>) => [
  {
    productId: 'group',
    modifiers: Object.entries(quantities).map(([productId, quantity]) => ({ productId, quantity })),
  },
];

const idsOf = (items: readonly FilledModifierItem[]) => items.map(({ modifierProductId }) => modifierProductId);

// A required single choice can't be tapped away, but an optional one can. "None" and real items
// replace each other even if the maximum is 2. Two portions of `a` fill that maximum, so `b` is
// refused, whereas a sold-out item takes up no place, so 1 of 2 leaves room.
test.each`
  type             | items                 | min  | max  | chosen               | tapped    | outcome
  ${SAUCES}        | ${['a', 'b']}         | ${1} | ${1} | ${{ a: 1 }}          | ${'a'}    | ${'chooseAlone'}
  ${SAUCES}        | ${['a', 'b']}         | ${0} | ${1} | ${{ a: 1 }}          | ${'a'}    | ${'remove'}
  ${SAUCES}        | ${['a', 'none']}      | ${0} | ${1} | ${{ none: 1 }}       | ${'none'} | ${'chooseAlone'}
  ${MODIFICATIONS} | ${['a']}              | ${0} | ${1} | ${{ a: 1 }}          | ${'a'}    | ${'remove'}
  ${MODIFICATIONS} | ${['a', 'none']}      | ${0} | ${2} | ${{ a: 1 }}          | ${'none'} | ${'chooseAlone'}
  ${MODIFICATIONS} | ${['a', 'none']}      | ${0} | ${2} | ${{ none: 1 }}       | ${'a'}    | ${'chooseAlone'}
  ${SAUCES}        | ${['a', 'none']}      | ${0} | ${2} | ${{ a: 1 }}          | ${'none'} | ${'chooseAlone'}
  ${SAUCES}        | ${['a', 'none']}      | ${0} | ${2} | ${{ none: 1 }}       | ${'a'}    | ${'chooseAlone'}
  ${SAUCES}        | ${['a', 'b']}         | ${0} | ${2} | ${{ a: 2 }}          | ${'b'}    | ${'refuse'}
  ${SAUCES}        | ${['a', 'b', 'gone']} | ${0} | ${2} | ${{ a: 1, gone: 1 }} | ${'b'}    | ${'add'}
`(
  'in $type (minimum $min, maximum $max) with $chosen, a press on $tapped means $outcome',
  ({ type, items, min, max, chosen, tapped, outcome }) => {
    const group = groupOf(type, items, { minQuantity: min, maxQuantity: max });
    expect(getTapOutcome(group, choosing(chosen), item(tapped))).toBe(outcome);
  },
);

// Eight sauces all get a tile, but a ninth reduces the number to 7. Eight drinks already get only
// 7.
test.each`
  type      | items | itemType       | tiles
  ${SAUCES} | ${8}  | ${undefined}   | ${8}
  ${SAUCES} | ${9}  | ${undefined}   | ${7}
  ${DRINKS} | ${8}  | ${undefined}   | ${7}
  ${DRINKS} | ${3}  | ${'KIDS_ITEM'} | ${1}
`('$items $type of a product of type $itemType get up to $tiles tiles', ({ type, items, itemType, tiles }) => {
  const ids = Array.from({ length: items }, (_, index) => String(index));
  expect(getMaxTileCount(groupOf(type, ids), { ITEM_TYPE: itemType })).toBe(tiles);
});

test('"none" comes first, then the chosen sauces, and each variant takes the place of its sauce', () => {
  const regular = ['a', 'b'].map((id) => item(id, { relatedItems: { onSide: `${id}-OS` } }));
  // "None" is last in the group and `b` is second, so the expected order can't come from the input
  // order.
  const order = sortTiles(groupOf(SAUCES, [], { modifierItems: [...regular, item('none')] }), choosing({ b: 1 }));

  expect(idsOf(order)).toEqual(['none', 'b', 'a']);
  // The variants are matched to their sauces through `relatedItems`. An item without a match goes
  // to the end, and `none` isn't added because the second list lacks it.
  expect(idsOf(sortLike(order, [item('new'), item('a-OS'), item('b-OS')]))).toEqual(['b-OS', 'a-OS', 'new']);
});

test('a rub, which has no variants, is offered together with sauces on the side', () => {
  const modifierItems = [
    item('a-RG', { relatedItems: { onSide: 'a-OS' } }),
    item('a-OS', { relatedItems: { reg: 'a-RG' }, defaultQuantity: 1 }),
    item('rub'),
    item('NOSAUCE', { withoutAnything: true }),
  ];
  // The group holds both variants of one sauce, and exactly one of them may be offered at a time.
  // With only the rub chosen that is the regular one, although `a-OS` is the default.
  const group = groupOf(SAUCES, [], { modifierItems });
  const offeredWith = (selection: SelectedModifierGroup[]) => idsOf(offeredGroupOf(group, selection).modifierItems);
  expect(offeredWith(upgradeModifiers(choosing({ rub: 1 }), [group], 'none'))).toEqual(['a-RG', 'rub', 'NOSAUCE']);
  expect(offeredWith(choosing({ 'a-OS': 1, rub: 1 }))).toEqual(['a-OS', 'rub', 'NOSAUCE']);
  // After all sauces are removed, the checkbox "on the side" stays checked. The list must still offer the rub.
  expect(offeredWith(choosing({ 'a-OS': 0 }))).toEqual(['a-OS', 'rub', 'NOSAUCE']);
});

const products: MenuProducts = {
  a: { id: 'a', isAvailable: true },
  gone: { id: 'gone', isAvailable: false },
};

// `min` is the minimum of the group and `had` the chosen quantity of the sold-out item. An
// included item stays with quantity 0, which records that it is left out. It loses its entry if
// the group requires a choice, unless it was already refused. An item with its own minimum is
// kept, and so is one that the group no longer contains.
test.each`
  soldOut                   | item                                      | min  | had  | left
  ${'an included topping'}  | ${{ defaultQuantity: 1 }}                 | ${0} | ${1} | ${{ a: 1, gone: 0 }}
  ${'a part it needs'}      | ${{ defaultQuantity: 1, minQuantity: 1 }} | ${0} | ${1} | ${{ a: 1, gone: 1 }}
  ${'a choice it asks for'} | ${{ defaultQuantity: 1 }}                 | ${1} | ${1} | ${{ a: 1 }}
  ${'a refused choice'}     | ${{ defaultQuantity: 1 }}                 | ${1} | ${0} | ${{ a: 1, gone: 0 }}
  ${'an addition'}          | ${{}}                                     | ${0} | ${1} | ${{ a: 1 }}
  ${'its former filling'}   | ${undefined}                              | ${0} | ${1} | ${{ a: 1, gone: 1 }}
`('if $soldOut of a dish has run out, $left is left', ({ item: fields, min, had, left }) => {
  // Without `fields`, the group doesn't list the sold-out item at all, although the selection
  // still has it.
  const modifierItems = [item('a'), ...(fields ? [item('gone', fields)] : [])];
  const group = groupOf(MODIFICATIONS, [], { minQuantity: min, modifierItems });
  const menu = { ...products, dish: { id: 'dish', modifiers: [group] } };
  expect(withoutOptionalSoldOut('dish', choosing({ a: 1, gone: had }), menu)).toEqual(choosing(left));
});
