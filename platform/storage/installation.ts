import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/**
 * On iPhones, true in the first run after an installation. The keychain may then contain entries of an earlier
 * installation. Ignore these.
 */
export function isNewInstallation(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    // False on Android: if the customer removes the app, Android also deletes the app's secrets.
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
