import { join } from 'node:path';

// Only release builds use `findExport`, so no other test would fail if it were broken.
const { findExport } = require('./findExport');

test('a name leads past the indexes to the module that defines it', () => {
  expect(findExport('@corvane/ui-kit#Icon')).toBe(join(__dirname, '../../ui-kit/icon/Icon'));
  expect(() => findExport('@corvane/ui-kit#Nothing')).toThrow('@corvane/ui-kit does not export Nothing');
});
