import { appState } from './appState';

/**
 * Resolves at once if the app is in the foreground, or else when the customer returns to it. Await this before each
 * request of a poll. Otherwise, a hidden browser tab would go on sending requests, because its timers still run.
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
