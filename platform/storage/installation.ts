import { File, Paths } from 'expo-file-system';
import { os } from '../device/os';

let isNew: boolean | undefined;

/** True in an iPhone's first run after an installation. The keychain may then hold the secrets of an earlier one. */
export function mayHaveOldSecrets(): boolean {
  if (isNew === undefined) {
    const mark = new File(Paths.document, 'installed');
    // Android deletes an app's secrets together with the app.
    isNew = os === 'ios' && !mark.exists;
    if (isNew) mark.write('');
  }
  return isNew;
}
