import { decideSuspendedOrder } from './decideSuspendedOrder';

test.each`
  isLeftOver | customer      | hasChosenAnew | fate
  ${true}    | ${'the same'} | ${false}      | ${'given back'}
  ${true}    | ${'the same'} | ${true}       | ${'reset'}
  ${true}    | ${'another'}  | ${false}      | ${'reset'}
  ${true}    | ${'nobody'}   | ${false}      | ${'waits'}
  ${true}    | ${'nobody'}   | ${true}       | ${'reset'}
  ${false}   | ${'the same'} | ${false}      | ${'nothing to tell'}
  ${false}   | ${'nobody'}   | ${true}       | ${'nothing to tell'}
`(
  'order left over: $isLeftOver, signed in: $customer, chosen anew: $hasChosenAnew → $fate',
  ({ fate, ...situation }) => {
    expect(decideSuspendedOrder(situation)).toBe(fate);
  },
);
