import { buildValues } from '../build/buildValues';

type SiteStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

function inMemory(): SiteStorage {
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}

/** In memory if the browser blocks site data. */
function open(name: 'localStorage' | 'sessionStorage'): SiteStorage {
  try {
    return globalThis[name];
  } catch {
    return inMemory();
  }
}

/** Keeps entries in memory if the browser's storage is full. */
function withMemory(storage: SiteStorage): SiteStorage {
  const missing = inMemory();
  return {
    getItem: (key) => missing.getItem(key) ?? storage.getItem(key),
    setItem(key, text) {
      missing.removeItem(key);
      try {
        storage.setItem(key, text);
      } catch {
        // The new value is only in memory, so a reload would bring back the old one.
        storage.removeItem(key);
        missing.setItem(key, text);
      }
    },
    removeItem(key) {
      missing.removeItem(key);
      storage.removeItem(key);
    },
    clear() {
      missing.clear();
      storage.clear();
    },
  };
}

/** Ignores an error, such as a full storage. */
export function writeIfPossible(storage: SiteStorage, key: string, text: string): void {
  try {
    storage.setItem(key, text);
  } catch {}
}

const site = open('localStorage');
const brand = buildValues.BRAND_ID ?? '';
const firstBrand = site.getItem('brand') ?? brand;
writeIfPossible(site, 'brand', firstBrand);

/** Separates the brands' data on a shared origin, such as localhost. The brand opened first needs no prefix. */
const keyPrefix = firstBrand === brand ? '' : `${brand}.`;

const ofBrand = (storage: SiteStorage): SiteStorage => ({
  getItem: (key) => storage.getItem(keyPrefix + key),
  setItem: (key, text) => storage.setItem(keyPrefix + key, text),
  removeItem: (key) => storage.removeItem(keyPrefix + key),
  // Deletes all brands' entries.
  clear: () => storage.clear(),
});

/** In `localStorage`, which all tabs share. */
export const siteStorage = ofBrand(site);

const tab = open('sessionStorage');
/** In `sessionStorage`, which belongs to this tab. */
export const tabStorage = ofBrand(withMemory(tab));
/** Don't delete all of them: if `keyPrefix` is empty, other brands' keys are listed, too. */
export const tabStorageKeys = () =>
  Object.keys(tab).flatMap((key) => (key.startsWith(keyPrefix) ? key.slice(keyPrefix.length) : []));
