import { navigationRef } from '../../config/navigation/navigationRef';

const waiting: (() => void)[] = [];

/** Calls `navigate` now, or as soon as the app has started. During the start, a navigation would be lost. */
export function runWhenNavigationIsReady(navigate: () => void): void {
  if (navigationRef.current?.isReady()) navigate();
  else waiting.push(navigate);
}

/** Runs the functions that `runWhenNavigationIsReady` has postponed. */
export function runPendingNavigation(): void {
  for (const navigate of waiting.splice(0)) navigate();
}
