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
    // The keychain is closed while the phone is locked; an id for this run is better than no start.
  }
  return fresh;
}
