import { join } from 'node:path';

// Only release builds use `findExport`, so no other test would fail if it were broken.
const { findExport } = require('./findExport');

test('an export is found in the module that defines it, and not in an index', () => {
  expect(findExport('@corvane/ui-kit#Icon')).toBe(join(__dirname, '../../ui-kit/icon/Icon'));
  expect(() => findExport('@corvane/ui-kit#Nothing')).toThrow('@corvane/ui-kit does not export Nothing');
});
