import * as SecureStore from 'expo-secure-store';
import { isNewInstallation, isUpdate } from './installation';
import type { TextStorage } from './TextStorage';

/** Keeps an entry out of backups, and so from other phones. */
export const ON_THIS_PHONE = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

const deletions = new Map<string, Promise<void>>();

async function deleteLeftover(key: string): Promise<void> {
  if (isNewInstallation() && !(await isUpdate())) await SecureStore.deleteItemAsync(key);
}

/** Deletes, once, what an earlier installation has left under the key. */
function dropLeftover(key: string): Promise<void> {
  const deletion = deletions.get(key) ?? deleteLeftover(key);
  deletions.set(key, deletion);
  return deletion;
}

export const secureStorage: TextStorage = {
  async getItem(key) {
    await dropLeftover(key);
    return SecureStore.getItemAsync(key);
  },
  async setItem(key, text) {
    await dropLeftover(key);
    await SecureStore.setItemAsync(key, text, ON_THIS_PHONE);
  },
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
