import { requireOptionalNativeModule } from 'expo-modules-core';
import { os } from '../device/os';
import { appState } from './appState';

type BackgroundTask = { begin(): Promise<void>; end(): Promise<void> };

/**
 * For work that must continue when the customer locks the phone, such as an order. An iPhone allows about half a
 * minute.
 */
export async function keepRunning<Result>(work: () => Promise<Result>): Promise<Result> {
  if (os !== 'ios') return work();
  // iOS suspends a background app within seconds, unless it asks for more time.
  const task = requireOptionalNativeModule<BackgroundTask>('BackgroundTask');
  // Not awaited, because the work must start at once, even if iOS grants no extra time.
  const begin = () => void task?.begin().catch(() => undefined);
  begin();
  // The customer may lock the phone again after the first extra time is over.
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
