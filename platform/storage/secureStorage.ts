import * as SecureStore from 'expo-secure-store';
import { mayHaveOldSecrets } from './installation';
import type { TextStorage } from './TextStorage';

/** Readable while the iPhone is locked, because a running payment needs the customer's tokens. */
export const KEYCHAIN_OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const deletions = new Map<string, Promise<void>>();

/** Only once per key, because later entries belong to this installation. */
function deleteEntryOfRemovedApp(key: string): Promise<void> {
  const deletion = deletions.get(key) ?? (mayHaveOldSecrets() ? SecureStore.deleteItemAsync(key) : Promise.resolve());
  deletions.set(key, deletion);
  return deletion;
}

/** Encrypted on the phone, for secrets such as the customer's tokens. */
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
