import { appState, isBrowser, os } from '@corvane/platform';

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** About this long. Phones whose calls have failed together would otherwise all come back in the same moment. */
export const spread = (ms: number): number => ms * (0.5 + Math.random());

/** Ends early in the background. Android runs no timers there, and a payment would wait for the customer's return. */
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
