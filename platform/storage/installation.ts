import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/**
 * True during the first run after the app was installed on an iPhone. Ignore or delete the keychain's entries then,
 * because an iPhone keeps those of a removed app.
 */
export function isNewInstallation(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
