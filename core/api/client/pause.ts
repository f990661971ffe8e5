import { appState, isBrowser, os } from '@corvane/platform';

/** In the background, Android runs no timers. So a pause ends there, or an order would wait for the customer's return. */
export const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopListening();
      resolve();
    };
    const endInBackground = () => os === 'android' && !isBrowser && appState.current() === 'background' && end();
    const timer = setTimeout(end, ms);
    const stopListening = appState.onChange(endInBackground);
    endInBackground();
  });
