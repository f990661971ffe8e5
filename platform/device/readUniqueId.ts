import * as SecureStore from 'expo-secure-store';
import { randomUuid } from '../crypto/randomUuid';
import { mayHaveOldSecrets } from '../storage/installation';
import { KEYCHAIN_OPTIONS } from '../storage/secureStorage';

const KEY = 'deviceId';

/** Creates the id at the first start. */
export function readUniqueId(): string {
  const fresh = randomUuid();
  try {
    const stored = mayHaveOldSecrets() ? null : SecureStore.getItem(KEY);
    if (stored) return stored;
    SecureStore.setItem(KEY, fresh, KEYCHAIN_OPTIONS);
  } catch {
    // If the keychain can't be read, use a temporary id.
  }
  return fresh;
}
