import { appState } from './appState';

/**
 * Resolves at once if the app is in the foreground, or else when the customer returns to it. Await this before each
 * call of a poll: a browser also runs the timers of hidden tabs, so an app that nobody looks at would go on loading.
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
