/*
 * Checks the version comparison against an installed version 5.2.0 with build number 100, which
 * counts as the fourth part.
 */
import { loadAs } from '../../../../testing/loadAs';

const { compareVersion } = loadAs<typeof import('./compareVersion')>('Mervos', () => require('./compareVersion'), {
  APP_VERSION: '5.2.0',
  BUILD_NUMBER: '100',
});

// "5.10" counts as newer because parts are compared as numbers. In "5.x.9" the second part becomes
// `NaN`, which is the first difference that is not 0, and `NaN < 0` is false.
test.each([
  ['5.10', true],
  ['5.2.0.101', true],
  ['5.2.0.100', false],
  ['5.2', false],
  ['4.9.9.999', false],
  ['5.x.9', false],
  [undefined, false],
])('5.2.0.100 is older than %s: %s', (version, isOlder) => {
  expect(compareVersion(version)).toBe(isOlder);
});
