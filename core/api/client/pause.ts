import { appState, isBrowser, os } from '@corvane/platform';

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Varies the pause before a retry, so that not all phones send their requests at the same moment. */
export const withJitter = (ms: number): number => ms * (0.5 + Math.random());

/** Resolves after `ms`, or as soon as the Android app is in the background. */
export async function pauseWhileOpen(ms: number): Promise<void> {
  let stopListening = () => {};
  const leaving = new Promise<void>((resolve) => {
    // Android stops timers in the background, so the pause could last for hours.
    const endIfLeft = () => os === 'android' && !isBrowser && appState.current() === 'background' && resolve();
    stopListening = appState.onChange(endIfLeft);
    endIfLeft();
  });
  await Promise.race([pause(ms), leaving]);
  stopListening();
}
