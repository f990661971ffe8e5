import { requireOptionalNativeModule } from 'expo-modules-core';
import { os } from '../device/os';
import { appState } from './appState';

type BackgroundTask = { begin(): Promise<void>; end(): Promise<void> };

/**
 * Runs work that must continue when the customer locks the phone, such as sending an order. An iPhone allows about half
 * a minute.
 */
export async function keepRunning<Result>(work: () => Promise<Result>): Promise<Result> {
  if (os !== 'ios') return work();
  // This native module asks iOS for more time, because iOS suspends a background app within seconds.
  const task = requireOptionalNativeModule<BackgroundTask>('BackgroundTask');
  // Don't wait for `task.begin()`, and ignore its errors. The work must start at once, even without extra time.
  const begin = () => void task?.begin().catch(() => undefined);
  begin();
  // When the customer returns, ask for extra time again. They may lock the phone again, and the first extra time may be
  // over.
  const stopListening = appState.onChange((state) => {
    if (state === 'active') begin();
  });
  try {
    return await work();
  } finally {
    stopListening();
    task?.end().catch(() => undefined);
  }
}
