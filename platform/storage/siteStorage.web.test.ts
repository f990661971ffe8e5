/*
 * Checks that `siteStorage` and `tabStorage` keep brands apart and cope with a full storage. Each
 * test passes in simulated browser storages, which outlive the loaded module, so loading it again
 * with the same storage plays a page reload or a visit to another brand.
 */
import { loadAs } from '../../testing/loadAs';
import type { Brand } from '../../testing/setBuild';

/** Holds this many characters. */
function aStorage(room = Number.POSITIVE_INFINITY) {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem(key: string, text: string) {
      // The old entry of this key isn't counted, because the new text replaces it. Keys take up
      // room as well as texts.
      const others = [...texts].filter(([name]) => name !== key).flat();
      if ([...others, key, text].join('').length > room) throw new DOMException('Full', 'QuotaExceededError');
      texts.set(key, text);
    },
    removeItem: (key: string) => void texts.delete(key),
  };
}

const load = (brand: Brand, localStorage: object, sessionStorage: object = aStorage()) => {
  // The module reads both globals while it loads, so they must be set before the `require`.
  Object.assign(globalThis, { localStorage, sessionStorage });
  return loadAs<typeof import('./siteStorage.web')>(brand, () => require('./siteStorage.web'));
};
const open = (brand: Brand, localStorage: object) => load(brand, localStorage).siteStorage;

test('each brand on a host has its own records, and the first one has plain keys', () => {
  const host = aStorage();
  host.setItem('menu', 'roasts');
  expect(open('Mervos', host).getItem('menu')).toBe('roasts');

  const next = open('ZAQ', host);
  expect(next.getItem('menu')).toBeNull();
  next.setItem('menu', 'burgers');

  expect(open('Mervos', host).getItem('menu')).toBe('roasts');
  expect(open('ZAQ', host).getItem('menu')).toBe('burgers');
  const modelledOnIt: typeof import('./siteStorage.web') = loadAs('ZAQ', () => require('./siteStorage.web'), {
    BRAND_ID: 'TASTY',
  });
  expect(modelledOnIt.siteStorage.getItem('menu')).toBeNull();
});

test('a storage that is full can still be read, and the app starts', () => {
  // Room for exactly 12 characters: `consent` fills it, and the `brand` entry that the module
  // writes while loading no longer fits.
  const host = aStorage('consent'.length + 'given'.length);
  host.setItem('consent', 'given');
  expect(open('Mervos', host).getItem('consent')).toBe('given');

  const { readUniqueId } = require('../device/readUniqueId.web');
  expect(readUniqueId()).toMatch(/-/);
});

test('an entry that does not fit into a tab’s storage lasts until the page closes, and a reload restores no older entry', () => {
  const ofTab = aStorage('credentials'.length + 'of Alex'.length);
  const { tabStorage } = load('Mervos', aStorage(), ofTab);
  tabStorage.setItem('credentials', 'of Alex');
  // Needs 11 + 16 = 27 characters, but there is only room for 18. The old entry is removed, and
  // the new one is kept in memory.
  tabStorage.setItem('credentials', 'of Alex, renewed');
  expect(tabStorage.getItem('credentials')).toBe('of Alex, renewed');
  expect(load('Mervos', aStorage(), ofTab).tabStorage.getItem('credentials')).toBeNull();

  tabStorage.removeItem('credentials');
  expect(tabStorage.getItem('credentials')).toBeNull();
});
