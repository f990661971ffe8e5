import { appState } from './appState';

/**
 * Resolves at once while the app is open, and otherwise at the customer's return. Phones stop a hidden app's timers, but a
 * browser runs them all night, and nobody would see what they load. So await this before each call of a poll.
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
