import { stopUnlessActiveTab } from '../appTab/appTab.web';
import { siteStorage, tabStorage, tabStorageKeys, writeIfPossible } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/** `credentials.version`, for example. A new version tells other tabs that the secret has changed. */
const VERSION = '.version';

/** A duplicated tab has a copy, which becomes stale when another tab changes the secret. */
function isLatest(key: string): boolean {
  const latest = siteStorage.getItem(key + VERSION);
  return latest === null || latest === tabStorage.getItem(key + VERSION);
}

/** Always the same length, because a full storage can't replace a value by a longer one. */
const toVersion = (value: number) => value.toFixed(16);
const REMOVED = toVersion(0);

/** Secrets become stale, for example, by a sign-out in another tab. */
export function deleteStaleSecrets(): void {
  // The tab may have missed changes before it started to listen.
  for (const key of tabStorageKeys()) if (!isLatest(key)) tabStorage.removeItem(key);
  addEventListener('storage', ({ key }) => {
    if (key?.endsWith(VERSION)) sessionStorage.removeItem(key.slice(0, -VERSION.length));
  });
}

/** In `sessionStorage`, because a browser has no keychain. Gone when the tab closes, unless the browser restores it. */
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
