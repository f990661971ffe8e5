import { phone } from '@corvane/platform/testing';
import { cleanup } from '@testing-library/react-native';
import type { Run } from './launch';

/**
 * Ends the app as a phone that needs its memory does: nothing more is stored, and no call goes on. `app.restart()` then
 * starts it with what the phone's storage held at that moment, and `showApp` draws it.
 */
export async function endAbruptly(app: Pick<Run, 'quit'>): Promise<void> {
  const { files, keyValues, secrets, openSecrets } = phone;
  const stored = {
    files: new Map(files),
    keyValues: new Map(keyValues),
    secrets: new Map(secrets),
    openSecrets: new Set(openSecrets),
  };
  cleanup();
  // This saves the state, which an app that is ended can't do any more.
  await app.quit();
  Object.assign(phone, stored);
}
