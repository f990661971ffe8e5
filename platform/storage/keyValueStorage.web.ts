import { stopUnlessActiveTab } from '../appTab/appTab.web';
import { siteStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/** In `localStorage`. If the app has moved to another tab, writes never resolve, which protects newer data. */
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
