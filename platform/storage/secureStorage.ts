import * as SecureStore from 'expo-secure-store';
import { isNewInstallation } from './installation';
import type { TextStorage } from './TextStorage';

/**
 * Keeps an entry out of backups, and so from other phones. An iPhone that is locked lets the app read it all the same, as a
 * payment needs it to.
 */
export const KEYCHAIN_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const deletions = new Map<string, Promise<void>>();

/** Deletes what a removed installation has left under the key. Only once, because later entries are this installation's own. */
function deleteEntryOfRemovedApp(key: string): Promise<void> {
  const deletion = deletions.get(key) ?? (isNewInstallation() ? SecureStore.deleteItemAsync(key) : Promise.resolve());
  deletions.set(key, deletion);
  return deletion;
}

export const secureStorage: TextStorage = {
  async getItem(key) {
    await deleteEntryOfRemovedApp(key);
    return SecureStore.getItemAsync(key);
  },
  async setItem(key, text) {
    await deleteEntryOfRemovedApp(key);
    await SecureStore.setItemAsync(key, text, KEYCHAIN_OPTIONS);
  },
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
