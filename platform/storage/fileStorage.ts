import { File, Paths } from 'expo-file-system';
import type { TextStorage } from './TextStorage';

const fileOf = (key: string, ending = 'json') => new File(Paths.document, `${key.replace(/[^\w.-]/g, '-')}.${ending}`);
const draftOf = (key: string) => fileOf(key, 'draft');

/** For records that can exceed 2 MB, which `keyValueStorage` can't read on Android. */
export const fileStorage: TextStorage = {
  async getItem(key) {
    // The app may have been killed before `setItem` renamed the draft.
    const file = [fileOf(key), draftOf(key)].find(({ exists }) => exists);
    return file ? file.text() : null;
  },
  /** Writes a draft and renames it, so that the old record stays if the app is killed during the write. */
  async setItem(key, text) {
    const draft = draftOf(key);
    draft.write(text);
    draft.moveSync(fileOf(key), { overwrite: true });
  },
  async removeItem(key) {
    for (const file of [fileOf(key), draftOf(key)]) if (file.exists) file.delete();
  },
};
