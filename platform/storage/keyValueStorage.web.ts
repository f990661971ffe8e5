import { siteStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

export const keyValueStorage: TextStorage = {
  getItem: async (key) => siteStorage.getItem(key),
  setItem: async (key, text) => siteStorage.setItem(key, text),
  removeItem: async (key) => siteStorage.removeItem(key),
};
