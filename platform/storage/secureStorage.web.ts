import { tabStorage } from './siteStorage.web';
import type { TextStorage } from './TextStorage';

/** A browser has no keychain, so secrets last only as long as the tab. */
export const secureStorage: TextStorage = {
  getItem: async (key) => tabStorage.getItem(key),
  setItem: async (key, text) => tabStorage.setItem(key, text),
  removeItem: async (key) => tabStorage.removeItem(key),
};
