import type { TextStorage } from './TextStorage';

/** A browser has no keychain, so secrets last only as long as the tab. */
export const secureStorage: TextStorage = {
  getItem: async (key) => sessionStorage.getItem(key),
  setItem: async (key, text) => sessionStorage.setItem(key, text),
  removeItem: async (key) => sessionStorage.removeItem(key),
};
