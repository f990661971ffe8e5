import { stopUnlessActiveTab } from '../appTab/appTab.web';
import { siteStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/** Stores records in `localStorage`. If another tab is active, `setItem` and `removeItem` never resolve. */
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
