import { appState } from './appState';

/**
 * Resolves as soon as the app is in the foreground. Await this before each request of a poll, so that hidden browser
 * tabs stop polling.
 */
export async function waitUntilInForeground(): Promise<void> {
  if (appState.current() !== 'background') return;
  await new Promise<void>((resolve) => {
    const stopListening = appState.onChange((state) => {
      if (state === 'background') return;
      stopListening();
      resolve();
    });
  });
}
