import { File, Paths } from 'expo-file-system';
import type { TextStorage } from './TextStorage';

const fileOf = (key: string, ending = 'json') => new File(Paths.document, `${key.replace(/[^\w.-]/g, '-')}.${ending}`);
const draftOf = (key: string) => fileOf(key, 'draft');

/** One file per key, for records too large for the key-value store (Android reads at most 2 MB of a row). */
export const fileStorage: TextStorage = {
  async getItem(key) {
    // A move first deletes its target. If the app was killed just then, the draft is complete and is all there is.
    const file = [fileOf(key), draftOf(key)].find(({ exists }) => exists);
    return file ? file.text() : null;
  },
  /** Writes beside the file and renames, so that a write which is cut off leaves the old text. */
  async setItem(key, text) {
    const draft = draftOf(key);
    draft.write(text);
    draft.moveSync(fileOf(key), { overwrite: true });
  },
  async removeItem(key) {
    for (const file of [fileOf(key), draftOf(key)]) if (file.exists) file.delete();
  },
};
