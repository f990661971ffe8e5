import AsyncStorage from '@react-native-async-storage/async-storage';
import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;
let hadRecords = Promise.resolve(false);

/**
 * Whether this is the first start since the app was installed. An iPhone keeps the keychain entries of a removed app, and
 * gives them to its next installation.
 */
export function isNewInstallation(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    isNew = os === 'ios' && !mark.exists;
    if (isNew) {
      mark.write('');
      // Asked for at once, before this start stores any.
      hadRecords = AsyncStorage.getAllKeys().then(
        (keys) => keys.length > 0,
        () => true,
      );
    }
  }
  return isNew;
}

/** Versions before the mark left only their records. Whoever updates from one must stay signed in. */
export const isUpdate = (): Promise<boolean> => hadRecords;
