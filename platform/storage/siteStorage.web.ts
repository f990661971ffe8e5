import { buildValues } from '../build/buildValues';

type SiteStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** For a browser that refuses site data: it lasts as long as the page. */
function inMemory(): SiteStorage {
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    clear: () => texts.clear(),
  };
}

/** Merely naming a storage throws where site data is refused. One that is full can still be read. */
function open(name: 'localStorage' | 'sessionStorage'): SiteStorage {
  try {
    return globalThis[name];
  } catch {
    return inMemory();
  }
}

/** Also keeps what the storage has no room for, as long as the page lasts. */
function withMemory(storage: SiteStorage): SiteStorage {
  const missing = inMemory();
  return {
    getItem: (key) => missing.getItem(key) ?? storage.getItem(key),
    setItem(key, text) {
      missing.removeItem(key);
      try {
        storage.setItem(key, text);
      } catch {
        // A reload must not bring back the older text.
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

/** Does without the text when the browser has no room for it. */
export function writeIfPossible(storage: SiteStorage, key: string, text: string): void {
  try {
    storage.setItem(key, text);
  } catch {}
}

const site = open('localStorage');
const brand = buildValues.BRAND_ID ?? '';
const firstBrand = site.getItem('brand') ?? brand;
writeIfPossible(site, 'brand', firstBrand);

/** Brands share only a developer's host. The first one there has the plain keys, and the others name themselves in theirs. */
const keyPrefix = firstBrand === brand ? '' : `${brand}.`;

const ofBrand = (storage: SiteStorage): SiteStorage => ({
  getItem: (key) => storage.getItem(keyPrefix + key),
  setItem: (key, text) => storage.setItem(keyPrefix + key, text),
  removeItem: (key) => storage.removeItem(keyPrefix + key),
  clear: () => storage.clear(),
});

export const siteStorage = ofBrand(site);

const tab = open('sessionStorage');
export const tabStorage = ofBrand(withMemory(tab));
/** The keys of all that the tab stores. */
export const tabKeys = () =>
  Object.keys(tab).flatMap((key) => (key.startsWith(keyPrefix) ? key.slice(keyPrefix.length) : []));
