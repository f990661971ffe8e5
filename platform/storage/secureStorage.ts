import * as SecureStore from 'expo-secure-store';
import { mayHaveOldSecrets } from './installation';
import type { TextStorage } from './TextStorage';

/**
 * Keeps keychain entries readable when the customer locks the iPhone. Otherwise, a running payment couldn't read the
 * customer's tokens.
 */
export const KEYCHAIN_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const deletions = new Map<string, Promise<void>>();

/**
 * Deletes the keychain entry that an earlier installation has left. Does so only once per key, because later entries
 * belong to this installation.
 */
function deleteEntryOfRemovedApp(key: string): Promise<void> {
  const deletion = deletions.get(key) ?? (mayHaveOldSecrets() ? SecureStore.deleteItemAsync(key) : Promise.resolve());
  deletions.set(key, deletion);
  return deletion;
}

/** Stores secrets, such as the customer's tokens, encrypted on the phone. */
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
