import { phone } from '@corvane/platform/testing';
import { cleanup } from '@testing-library/react-native';
import type { Run } from './launch';

/**
 * Kills the app, as a phone does when it needs memory: requests in flight end, and the app has no time to save its
 * state. `app.restart()` starts the app again with its last saved state, and `showApp` renders it.
 */
export async function killApp(app: Pick<Run, 'quit'>): Promise<void> {
  const { files, keyValues, secrets, openSecrets } = phone;
  const stored = {
    files: new Map(files),
    keyValues: new Map(keyValues),
    secrets: new Map(secrets),
    openSecrets: new Set(openSecrets),
  };
  cleanup();
  // `quit` also saves the state. Restore the earlier storage, because a killed app can't save anything.
  await app.quit();
  Object.assign(phone, stored);
}
