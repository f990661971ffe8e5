import { waitUntilActiveTab } from '../appTab/appTab.web';
import { siteStorage, tabKeys, tabStorage, writeIfPossible } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

const VERSION = '.version';

/**
 * True if this tab's copy of the entry isn't stale. A duplicated tab starts with copies of all entries, and then one of
 * the two tabs may change or remove an entry. So each entry has a version, and `localStorage` has the latest version
 * for all tabs.
 */
function isLatest(key: string): boolean {
  const latest = siteStorage.getItem(key + VERSION);
  return latest === null || latest === tabStorage.getItem(key + VERSION);
}

/**
 * Returns a version as a string. All versions have the same length, so that one can replace another even if the storage
 * is full.
 */
const toVersion = (value: number) => value.toFixed(16);
const REMOVED = toVersion(0);

/**
 * Deletes this tab's copies of secrets that another tab has changed or removed, for example by a sign-out. Also does so
 * after each later change.
 */
export function deleteStaleCopies(): void {
  // Check all entries now, because a tab that loads misses the storage events.
  for (const key of tabKeys()) if (!isLatest(key)) tabStorage.removeItem(key);
  addEventListener('storage', ({ key }) => {
    if (key?.endsWith(VERSION)) sessionStorage.removeItem(key.slice(0, -VERSION.length));
  });
}

/** Stores secrets in `sessionStorage`, so they are gone when the tab closes. A browser has no keychain. */
export const secureStorage: TextStorage = {
  getItem: async (key) => (isLatest(key) ? tabStorage.getItem(key) : null),
  async setItem(key, text) {
    await waitUntilActiveTab();
    const version = toVersion(Math.random());
    tabStorage.setItem(key, text);
    tabStorage.setItem(key + VERSION, version);
    writeIfPossible(siteStorage, key + VERSION, version);
  },
  async removeItem(key) {
    await waitUntilActiveTab();
    tabStorage.removeItem(key);
    const latest = siteStorage.getItem(key + VERSION);
    if (latest && latest !== REMOVED) writeIfPossible(siteStorage, key + VERSION, REMOVED);
  },
};
