import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './TextStorage';

/** Stores small records, such as the customer's consent and the shopping session. */
export const keyValueStorage: TextStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
