import * as SecureStore from 'expo-secure-store';
import { randomUuid } from '../crypto/randomUuid';
import { isNewInstallation } from '../storage/installation';
import { KEYCHAIN_OPTIONS } from '../storage/secureStorage';

const KEY = 'deviceId';

/** Returns the random id of this installation. Creates it at the first start. */
export function readUniqueId(): string {
  const fresh = randomUuid();
  try {
    const stored = isNewInstallation() ? null : SecureStore.getItem(KEY);
    if (stored) return stored;
    SecureStore.setItem(KEY, fresh, KEYCHAIN_OPTIONS);
  } catch {
    // After the phone restarts, the keychain can't be read until the customer unlocks the phone. Use a temporary id
    // until the app's next start.
  }
  return fresh;
}
