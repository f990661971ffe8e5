import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './TextStorage';

/** For records that can exceed 2 MB, use `fileStorage`, because Android couldn't read them here. */
export const keyValueStorage: TextStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
