import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/**
 * Whether this is the first start since the app was installed. An iPhone keeps the keychain entries of a removed app, and
 * gives them to its next installation.
 */
export function isNewInstallation(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
