import { stopUnlessActiveTab } from '../appTab/appTab.web';
import { siteStorage, tabStorage, tabStorageKeys, writeIfPossible } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/**
 * The end of each key that stores a secret's version, such as `credentials.version`. A new version tells other tabs
 * that the secret has changed.
 */
const VERSION = '.version';

/**
 * True if this tab's secret is up to date. A duplicated tab has a copy, which becomes stale when another tab changes
 * the secret.
 */
function isLatest(key: string): boolean {
  const latest = siteStorage.getItem(key + VERSION);
  return latest === null || latest === tabStorage.getItem(key + VERSION);
}

/**
 * Formats a secret's version. All versions have the same length, because a full storage can't replace a value by a
 * longer one.
 */
const toVersion = (value: number) => value.toFixed(16);
const REMOVED = toVersion(0);

/** Deletes this tab's secrets when they become stale, for example after a sign-out in another tab. */
export function deleteStaleSecrets(): void {
  // Check all entries now, because the tab may have missed changes before it started to listen.
  for (const key of tabStorageKeys()) if (!isLatest(key)) tabStorage.removeItem(key);
  addEventListener('storage', ({ key }) => {
    if (key?.endsWith(VERSION)) sessionStorage.removeItem(key.slice(0, -VERSION.length));
  });
}

/**
 * Stores secrets in `sessionStorage`, because a browser has no keychain. They are gone when the tab closes, unless the
 * browser restores the tab later.
 */
export const secureStorage: TextStorage = {
  getItem: async (key) => (isLatest(key) ? tabStorage.getItem(key) : null),
  async setItem(key, text) {
    await stopUnlessActiveTab();
    const version = toVersion(Math.random());
    tabStorage.setItem(key, text);
    tabStorage.setItem(key + VERSION, version);
    writeIfPossible(siteStorage, key + VERSION, version);
  },
  async removeItem(key) {
    await stopUnlessActiveTab();
    tabStorage.removeItem(key);
    const latest = siteStorage.getItem(key + VERSION);
    if (latest && latest !== REMOVED) writeIfPossible(siteStorage, key + VERSION, REMOVED);
  },
};
