import type { AnyModifierGroup, FilledChildSlot } from '@corvane/core';
import { aChild, aChoice, aMenu, anItem, chosen, SOLD_OUT } from '../../../testing/menuBuilders';
import { getItemSize } from './getItemSize';
import { checkChildProductsForAvailability, isChildItemsAvailable, shouldDisableButton } from './orderability';
import { getButtonText, getMissingRequiredModifierGroups } from './pageRules';

test.each`
  size         | keepsName | label
  ${'12'}      | ${false}  | ${'12 count'}
  ${'12'}      | ${true}   | ${'12'}
  ${'NONE'}    | ${true}   | ${''}
  ${'Large'}   | ${false}  | ${'Large'}
  ${undefined} | ${false}  | ${''}
`('the size $size reads "$label"', ({ size, keepsName, label }) => {
  expect(getItemSize(size, keepsName)).toBe(label);
});

test.each`
  name                        | facts                                                          | isDisabled
  ${'all is well'}            | ${{}}                                                          | ${false}
  ${'at the limit'}           | ${{ isLimitReached: true, isProductAvailable: false }}         | ${true}
  ${'a topping is sold out'}  | ${{ arePreselectedModifiersAvailable: false }}                 | ${true}
  ${'a side is sold out'}     | ${{ hasUnavailableChild: true }}                               | ${true}
  ${'this size is sold out'}  | ${{ isProductAvailable: false, isAnotherSizeAvailable: true }} | ${true}
  ${'every size is sold out'} | ${{ isProductAvailable: false, hasUnavailableChild: true }}    | ${false}
`('the add button when $name: disabled is $isDisabled', ({ facts, isDisabled }) => {
  const usual = { isLimitReached: false, isProductAvailable: true, isAnotherSizeAvailable: false };
  expect(shouldDisableButton({ ...usual, arePreselectedModifiersAvailable: true, ...facts })).toBe(isDisabled);
});

test.each`
  facts                                              | text
  ${{ isAvailable: true }}                           | ${/add to bag/i}
  ${{ isAnotherSizeAvailable: true, lineItemId: 1 }} | ${/update bag/i}
  ${{}}                                              | ${/different location/i}
  ${{ isValidAtOrderTime: false }}                   | ${/add to bag/i}
`('the add button with $facts reads $text', ({ facts, text }) => {
  expect(getButtonText({ isAvailable: false, isAnotherSizeAvailable: false, ...facts })).toMatch(text);
});

describe('a combo', () => {
  const toppings = [{ productGroupId: 'toppings', modifierItems: [{ ...anItem('bacon'), isAvailable: false }] }];
  const slots: FilledChildSlot[] = [
    { products: [{ id: 'burger', isAvailable: true, modifiers: toppings }] },
    {
      products: [
        { id: 'cola', isAvailable: true },
        { id: 'tea', isAvailable: false },
      ],
    },
  ];
  const withBacon = (quantity: number) =>
    aChild('burger', { modifierGroups: chosen('toppings', aChoice('bacon', { quantity })) });

  test.each`
    name                              | children                              | hasUnavailable
    ${'available items'}              | ${[aChild('burger'), aChild('cola')]} | ${false}
    ${'a sold-out drink'}             | ${[aChild('burger'), aChild('tea')]}  | ${true}
    ${'a sold-out topping'}           | ${[withBacon(1), null]}               | ${true}
    ${'a sold-out topping taken off'} | ${[withBacon(0), aChild('unknown')]}  | ${false}
  `('with $name has something unavailable: $hasUnavailable', ({ children, hasUnavailable }) => {
    expect(checkChildProductsForAvailability(children, slots)).toBe(hasUnavailable);
  });

  test('can be sold while each of its slots has something left', () => {
    const plainSlots = [{ products: [{ id: 'burger' }] }, { products: [{ id: 'cola' }, { id: 'tea' }] }];
    expect(isChildItemsAvailable(plainSlots, aMenu({ burger: 5, cola: 1, tea: SOLD_OUT }))).toBe(true);
    expect(isChildItemsAvailable(plainSlots, aMenu({ burger: 5, cola: SOLD_OUT, tea: SOLD_OUT }))).toBe(false);
    expect(isChildItemsAvailable([], {})).toBe(false);
  });
});

test.each`
  name                          | selection                                           | missing
  ${'nothing'}                  | ${[]}                                               | ${['Sauce']}
  ${'a sauce that was dropped'} | ${chosen('sauce', aChoice('hot', { quantity: 0 }))} | ${['Sauce']}
  ${'the sauce in any group'}   | ${chosen('dips', 'hot')}                            | ${[]}
`('with $name chosen, the missing groups are $missing', ({ selection, missing }) => {
  const groups: AnyModifierGroup[] = [
    { productGroupId: 'sauce', displayName: 'Sauce', minQuantity: 1, modifierItems: [anItem('hot')] },
    {
      productGroupId: 'bun',
      displayName: 'Bun',
      minQuantity: 1,
      modifierItems: [anItem('rye', { defaultQuantity: 1 })],
    },
    { productGroupId: 'dips', displayName: 'Dips', modifierItems: [anItem('ranch')] },
  ];
  expect(getMissingRequiredModifierGroups(groups, selection).missingGroups).toEqual(missing);
});
