import { checkRequiredProfileData } from './profileCompleteness';

const complete = {
  firstName: 'Alex',
  lastName: 'Reed',
  phones: [{ number: '3125550100', isPreferred: true }],
  termsAndConditions: { isAccepted: true },
};

test.each([
  [{}, false],
  [{ lastName: '' }, true],
  [{ phones: [{ number: '3125550100' }] }, true],
  [{ phones: [{ isPreferred: true }] }, true],
  [{ termsAndConditions: undefined }, true],
])('a profile with %j is incomplete: %s', (changes, isLacking) => {
  expect(checkRequiredProfileData({ ...complete, ...changes })).toBe(isLacking);
});
