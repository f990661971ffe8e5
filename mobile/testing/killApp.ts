import { phone } from '@corvane/platform/testing';
import { cleanup } from '@testing-library/react-native';
import type { LaunchedApp } from './launch';

/** Like a phone that needs memory: the app can't save its state. `app.restart()` starts the app again. */
export async function killApp(app: Pick<LaunchedApp, 'quit'>): Promise<void> {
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
