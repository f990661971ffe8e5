import * as SecureStore from 'expo-secure-store';
import { randomUuid } from '../crypto/randomUuid';

const KEY = 'deviceId';

export function readUniqueId(): string {
  const fresh = randomUuid();
  try {
    const stored = SecureStore.getItem(KEY);
    if (stored) return stored;
    SecureStore.setItem(KEY, fresh);
  } catch {
    // The keychain is closed while the phone is locked; an id for this run is better than no start.
  }
  return fresh;
}
