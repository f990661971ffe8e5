import { loadAs } from '../../testing/loadAs';
import type { Brand } from '../../testing/setBuild';

/** A browser's storage that holds this many characters. */
function aStorage(room = Number.POSITIVE_INFINITY) {
  const texts = new Map<string, string>();
  return {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem(key: string, text: string) {
      const others = [...texts].filter(([name]) => name !== key).flat();
      if ([...others, key, text].join('').length > room) throw new DOMException('Full', 'QuotaExceededError');
      texts.set(key, text);
    },
    removeItem: (key: string) => void texts.delete(key),
  };
}

function open(brand: Brand, localStorage: object) {
  Object.assign(globalThis, { localStorage, sessionStorage: aStorage() });
  return loadAs<typeof import('./siteStorage.web')>(brand, () => require('./siteStorage.web')).siteStorage;
}

test('each brand on a host has its own records, and the first one those of earlier releases', () => {
  const host = aStorage();
  host.setItem('menu', 'roasts');
  expect(open('Mervos', host).getItem('menu')).toBe('roasts');

  const next = open('ZAQ', host);
  expect(next.getItem('menu')).toBeNull();
  next.setItem('menu', 'burgers');

  expect(open('Mervos', host).getItem('menu')).toBe('roasts');
  expect(open('ZAQ', host).getItem('menu')).toBe('burgers');
});

test('a storage that is full can still be read, and the app starts', () => {
  const host = aStorage('consent'.length + 'given'.length);
  host.setItem('consent', 'given');
  expect(open('Mervos', host).getItem('consent')).toBe('given');

  const { readUniqueId } = require('../device/readUniqueId.web');
  expect(readUniqueId()).toMatch(/-/);
});
