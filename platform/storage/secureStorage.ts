import * as SecureStore from 'expo-secure-store';
import { isNewInstallation } from './installation';
import type { TextStorage } from './TextStorage';

/**
 * The options for writing keychain entries. The entries can't be restored on another phone. The app can also read them
 * while the iPhone is locked, because the customer may lock it during a payment.
 */
export const KEYCHAIN_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const deletions = new Map<string, Promise<void>>();

/**
 * Deletes the keychain entry that an earlier installation of the app has left under this key. Does so only once per
 * key, because later entries belong to this installation.
 */
function deleteEntryOfRemovedApp(key: string): Promise<void> {
  const deletion = deletions.get(key) ?? (isNewInstallation() ? SecureStore.deleteItemAsync(key) : Promise.resolve());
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
