import * as SecureStore from 'expo-secure-store';
import { randomUuid } from '../crypto/randomUuid';
import { isNewInstallation } from '../storage/installation';
import { KEYCHAIN_OPTIONS } from '../storage/secureStorage';

const KEY = 'deviceId';

export function readUniqueId(): string {
  const fresh = randomUuid();
  try {
    const stored = isNewInstallation() ? null : SecureStore.getItem(KEY);
    if (stored) return stored;
    SecureStore.setItem(KEY, fresh, KEYCHAIN_OPTIONS);
  } catch {
    // The keychain can't be read while the phone is locked. Then use a new id until the next start.
  }
  return fresh;
}
