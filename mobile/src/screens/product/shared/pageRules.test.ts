import { getItemSize } from '../../../utils/product/getItemSize';
import { getButtonText, productAvailabilityOf, shouldDisableButton } from './pageRules';

test.each`
  size         | keepsName | label
  ${'12'}      | ${false}  | ${'12 count'}
  ${'12'}      | ${true}   | ${'12'}
  ${'NONE'}    | ${true}   | ${''}
  ${'Large'}   | ${false}  | ${'Large'}
  ${undefined} | ${false}  | ${''}
`('the size $size is shown as "$label"', ({ size, keepsName, label }) => {
  expect(getItemSize(size, keepsName)).toBe(label);
});

const SOLD_OUT = { isAvailable: false };
const IN_NO_SIZE = { isAvailable: false, isAnotherSizeAvailable: false };

test.each`
  name                               | facts                                      | button                  | isEnabled
  ${'is available'}                  | ${{}}                                      | ${'Add to Bag'}         | ${true}
  ${'is in the bag'}                 | ${{ lineItemId: 101 }}                     | ${'Update Bag'}         | ${true}
  ${'is at its limit'}               | ${{ isLimitReached: true }}                | ${'Add to Bag'}         | ${false}
  ${'lacks a choice'}                | ${{ needsChange: true }}                   | ${'Add to Bag'}         | ${false}
  ${'is sold out in this size'}      | ${SOLD_OUT}                                | ${'Add to Bag'}         | ${false}
  ${'is sold out'}                   | ${{ ...IN_NO_SIZE, needsChange: true }}    | ${'different location'} | ${true}
  ${'is sold out, at its limit'}     | ${{ ...IN_NO_SIZE, isLimitReached: true }} | ${'different location'} | ${true}
  ${'is served later'}               | ${{ isOutOfHours: true }}                  | ${'Add to Bag'}         | ${false}
  ${'is served later, and sold out'} | ${{ ...IN_NO_SIZE, isOutOfHours: true }}   | ${'Add to Bag'}         | ${false}
`('the button for a dish that $name shows "$button"', ({ facts, button, isEnabled }) => {
  const usual = { isOutOfHours: false, isAvailable: true, isAnotherSizeAvailable: true };
  const state = productAvailabilityOf({ ...usual, ...facts });
  expect(getButtonText(state, facts.lineItemId)).toMatch(new RegExp(button, 'i'));
  expect(shouldDisableButton(state, { isLimitReached: false, needsChange: false, ...facts })).toBe(!isEnabled);
});
