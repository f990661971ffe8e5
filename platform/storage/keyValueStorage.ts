import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './TextStorage';

/**
 * Stores small records by key. Use `fileStorage` for records that can exceed 2 MB, because `keyValueStorage` can't read
 * them on Android.
 */
export const keyValueStorage: TextStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
