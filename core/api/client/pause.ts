import { appState, isBrowser, os } from '@corvane/platform';

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Returns a random time around `ms`, for the pause before a retry. Phones whose calls have failed together would
 * otherwise all retry in the same moment. For the same reason, never make a call at a fixed time, such as the full
 * hour.
 */
export const withJitter = (ms: number): number => ms * (0.5 + Math.random());

/**
 * Resolves after `ms`, or as soon as an Android app is in the background, where no timers run. Use it while an order is
 * being paid: many customers lock the phone after the press on pay, and the payment would wait for their return.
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
