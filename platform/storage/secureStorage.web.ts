import { waitUntilActiveTab } from '../appTab/appTab.web';
import { siteStorage, tabKeys, tabStorage, writeIfPossible } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

const VERSION = '.version';

/** A duplicated tab holds copies. The site names the version of each text that counts: the one that was stored last. */
function isLatest(key: string): boolean {
  const latest = siteStorage.getItem(key + VERSION);
  return latest === null || latest === tabStorage.getItem(key + VERSION);
}

/** All versions have one length, so that a new one also fits into a storage that is full. */
const toVersion = (value: number) => value.toFixed(16);
const REMOVED = toVersion(0);

/** Deletes this tab's copies as soon as another tab stores or removes what they are copies of. */
export function deleteStaleCopies(): void {
  // While a tab loads, it hears nothing of the others.
  for (const key of tabKeys()) if (!isLatest(key)) tabStorage.removeItem(key);
  addEventListener('storage', ({ key }) => {
    if (key?.endsWith(VERSION)) sessionStorage.removeItem(key.slice(0, -VERSION.length));
  });
}

/** A browser has no keychain, so secrets last only as long as the tab. */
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
