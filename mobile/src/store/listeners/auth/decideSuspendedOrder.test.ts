import { decideSuspendedOrder } from './decideSuspendedOrder';

test.each`
  isStillInBag | signedInCustomer | hasNewChoices | outcome
  ${true}      | ${'same'}        | ${false}      | ${'restore'}
  ${true}      | ${'same'}        | ${true}       | ${'reset'}
  ${true}      | ${'other'}       | ${false}      | ${'reset'}
  ${true}      | ${'none'}        | ${false}      | ${'wait'}
  ${true}      | ${'none'}        | ${true}       | ${'reset'}
  ${false}     | ${'same'}        | ${false}      | ${'ignore'}
  ${false}     | ${'none'}        | ${true}       | ${'ignore'}
`(
  'still in the bag: $isStillInBag, signed-in customer: $signedInCustomer, new choices: $hasNewChoices → $outcome',
  ({ outcome, ...situation }) => {
    expect(decideSuspendedOrder(situation)).toBe(outcome);
  },
);
