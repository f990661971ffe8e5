import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/**
 * On iPhones, true in the first run after an installation. Then the keychain may hold an earlier installation's
 * secrets, which the caller must not use.
 */
export function mayHaveOldSecrets(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    // Always false on Android, because no old secrets can be left. Android deletes an app's secrets together with the
    // app.
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
