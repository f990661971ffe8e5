import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/**
 * True during the first run after the app was installed on an iPhone. The keychain can then still have entries of an
 * earlier installation, so ignore or delete them.
 */
export function isNewInstallation(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
