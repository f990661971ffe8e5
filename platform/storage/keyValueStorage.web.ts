import { stopUnlessActiveTab } from '../appTab/appTab.web';
import { siteStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/**
 * Stores records in `localStorage`. If the app has moved to another tab, writes never resolve. This stops the caller,
 * and protects the other tab's newer data.
 */
export const keyValueStorage: TextStorage = {
  getItem: async (key) => siteStorage.getItem(key),
  async setItem(key, text) {
    await stopUnlessActiveTab();
    siteStorage.setItem(key, text);
  },
  async removeItem(key) {
    await stopUnlessActiveTab();
    siteStorage.removeItem(key);
  },
};
