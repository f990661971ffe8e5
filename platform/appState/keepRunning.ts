import { requireOptionalNativeModule } from 'expo-modules-core';
import { os } from '../device/os';
import { appState } from './appState';

type BackgroundTask = { begin(): Promise<void>; end(): Promise<void> };

/**
 * Runs work that must continue when the customer locks the phone, such as sending an order. iOS suspends apps within
 * seconds, so this asks iOS for more time (about half a minute). See mobile/modules/background-task.
 */
export async function keepRunning<Result>(work: () => Promise<Result>): Promise<Result> {
  if (os !== 'ios') return work();
  const task = requireOptionalNativeModule<BackgroundTask>('BackgroundTask');
  // Don't wait for the extra time. The work also runs if the iPhone grants none.
  const begin = () => void task?.begin().catch(() => undefined);
  begin();
  // Ask again each time the app returns to the foreground, because the phone may be locked again.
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
