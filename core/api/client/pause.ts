import { appState, isBrowser, os } from '@corvane/platform';

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Returns a random time around `ms`, for the pause before a retry. Phones whose calls have failed together would
 * otherwise all retry in the same moment. For the same reason, never make a call at a fixed time, such as the full
 * hour.
 */
export const withJitter = (ms: number): number => ms * (0.5 + Math.random());

/**
 * Resolves after `ms`. On Android, resolves at once when the app is in the background, because timers stop there. Many
 * customers lock the phone after pressing pay. With `pause`, a retry of the payment would wait until they come back.
 */
export async function pauseWhileOpen(ms: number): Promise<void> {
  let stopListening = () => {};
  const leaving = new Promise<void>((resolve) => {
    const endIfLeft = () => os === 'android' && !isBrowser && appState.current() === 'background' && resolve();
    stopListening = appState.onChange(endIfLeft);
    endIfLeft();
  });
  await Promise.race([pause(ms), leaving]);
  stopListening();
}
