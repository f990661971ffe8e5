import type { AnyModifierGroup } from '@corvane/core';
import { aChoice, anItem, chosen } from '../../../testing/menuBuilders';
import { getItemSize } from './getItemSize';
import { getButtonText, getMissingRequiredModifierGroups, shouldDisableButton } from './pageRules';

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
  name                        | facts                                                   | isDisabled
  ${'all is well'}            | ${{}}                                                   | ${false}
  ${'at the limit'}           | ${{ isLimitReached: true, isAvailable: false }}         | ${true}
  ${'a choice is sold out'}   | ${{ needsChange: true }}                                | ${true}
  ${'this size is sold out'}  | ${{ isAvailable: false, isAnotherSizeAvailable: true }} | ${true}
  ${'every size is sold out'} | ${{ isAvailable: false, needsChange: true }}            | ${false}
  ${'it is served later'}     | ${{ isAvailable: false, isValidAtOrderTime: false }}    | ${true}
`('the add button when $name: disabled is $isDisabled', ({ facts, isDisabled }) => {
  const usual = { isLimitReached: false, isAvailable: true, isAnotherSizeAvailable: false, needsChange: false };
  expect(shouldDisableButton({ ...usual, ...facts })).toBe(isDisabled);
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

test.each`
  name                          | selection                                           | missing
  ${'nothing'}                  | ${[]}                                               | ${['Sauce']}
  ${'a sauce that was dropped'} | ${chosen('sauce', aChoice('hot', { quantity: 0 }))} | ${['Sauce']}
  ${'the sauce in any group'}   | ${chosen('dips', 'hot')}                            | ${[]}
  ${'more of the sauce'}        | ${chosen('sauce', 'extra hot')}                     | ${[]}
`('with $name chosen, the missing groups are $missing', ({ selection, missing }) => {
  const groups: AnyModifierGroup[] = [
    {
      productGroupId: 'sauce',
      displayName: 'Sauce',
      minQuantity: 1,
      modifierItems: [anItem('hot', { modifierItems: [anItem('extra hot')] })],
    },
    { productGroupId: 'off the menu', displayName: 'Cheese', minQuantity: 1, modifierItems: [] },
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
