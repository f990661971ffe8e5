import { whileTheApp } from '../appTab/appTab.web';
import { siteStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

export const keyValueStorage: TextStorage = {
  getItem: async (key) => siteStorage.getItem(key),
  async setItem(key, text) {
    await whileTheApp();
    siteStorage.setItem(key, text);
  },
  async removeItem(key) {
    await whileTheApp();
    siteStorage.removeItem(key);
  },
};
