import * as SecureStore from 'expo-secure-store';
import { os } from '../device/os';
import { isNewInstallation, isUpdate } from './installation';
import type { TextStorage } from './TextStorage';

/**
 * Keeps an entry out of backups, and so from other phones. An iPhone that is locked lets the app read it all the same, as a
 * payment needs it to.
 */
export const ON_THIS_PHONE = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * Earlier releases stored entries that a locked iPhone keeps closed, and an entry stays so whatever is written to it. So
 * this release stores its own under another name.
 */
const nameOf = (key: string) => (os === 'ios' ? `${key}.afterFirstUnlock` : key);

const preparations = new Map<string, Promise<void>>();

/**
 * An earlier entry is always the newer one: a release that was taken back has stored it. It goes last, so that there is one
 * whenever this is cut off.
 */
async function moveEntry(key: string): Promise<void> {
  const text = await SecureStore.getItemAsync(key);
  if (text === null) return;
  await SecureStore.setItemAsync(nameOf(key), text, ON_THIS_PHONE);
  await SecureStore.deleteItemAsync(key);
}

async function prepareEntry(key: string): Promise<void> {
  if (isNewInstallation() && !(await isUpdate())) {
    for (const name of new Set([key, nameOf(key)])) await SecureStore.deleteItemAsync(name);
  } else if (nameOf(key) !== key) await moveEntry(key);
}

/** Deletes what an earlier installation has left under the key, and moves the entry of an earlier release. Once for each key. */
function prepare(key: string): Promise<void> {
  const preparation =
    preparations.get(key) ??
    prepareEntry(key).catch((error) => {
      // A phone that is locked now can be asked again later.
      preparations.delete(key);
      throw error;
    });
  preparations.set(key, preparation);
  return preparation;
}

/** Whoever replaces an entry needs nothing of the earlier one. It must neither be moved later nor come back. */
const dropEarlier = (key: string) => prepare(key).catch(() => SecureStore.deleteItemAsync(key));

export const secureStorage: TextStorage = {
  async getItem(key) {
    await prepare(key);
    return SecureStore.getItemAsync(nameOf(key));
  },
  async setItem(key, text) {
    await dropEarlier(key);
    await SecureStore.setItemAsync(nameOf(key), text, ON_THIS_PHONE);
  },
  async removeItem(key) {
    await dropEarlier(key);
    await SecureStore.deleteItemAsync(nameOf(key));
  },
};
