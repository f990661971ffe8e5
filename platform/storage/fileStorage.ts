import { File, Paths } from 'expo-file-system';
import type { TextStorage } from './TextStorage';

const fileOf = (key: string) => new File(Paths.document, `${key.replace(/[^\w.-]/g, '-')}.json`);

/** One file per key, for records too large for the key-value store (Android reads at most 2 MB of a row). */
export const fileStorage: TextStorage = {
  async getItem(key) {
    const file = fileOf(key);
    return file.exists ? file.text() : null;
  },
  async setItem(key, text) {
    fileOf(key).write(text);
  },
  async removeItem(key) {
    const file = fileOf(key);
    if (file.exists) file.delete();
  },
};
