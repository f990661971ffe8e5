import { appState } from './appState';

/** Await this before each polling request, so that a hidden browser tab sends none. */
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
