import { navigationRef } from '../../config/navigation/navigationRef';

const waiting: (() => void)[] = [];

/**
 * Runs `navigate` now, or as soon as the navigators are shown. While the app starts, a loader or an error page takes
 * their place, and a navigation would be lost.
 */
export function runWhenNavigationIsReady(navigate: () => void): void {
  if (navigationRef.current?.isReady()) navigate();
  else waiting.push(navigate);
}

/** Runs the functions that `runWhenNavigationIsReady` has postponed. */
export function runPendingNavigation(): void {
  for (const navigate of waiting.splice(0)) navigate();
}
