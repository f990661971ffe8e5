import { requireOptionalNativeModule } from 'expo-modules-core';
import { os } from '../device/os';
import { appState } from './appState';

type BackgroundTask = { begin(): Promise<void>; end(): Promise<void> };

/**
 * Does work that must go on when the customer locks the phone. An iPhone suspends apps within seconds, unless they ask for
 * more time, and then grants about half a minute. See mobile/modules/background-task.
 */
export async function keepRunning<Result>(work: () => Promise<Result>): Promise<Result> {
  if (os !== 'ios') return work();
  const task = requireOptionalNativeModule<BackgroundTask>('BackgroundTask');
  // The work neither waits for the time nor depends on it.
  const begin = () => void task?.begin().catch(() => undefined);
  begin();
  // Whoever looks at the app and locks the phone again gives it new time.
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
