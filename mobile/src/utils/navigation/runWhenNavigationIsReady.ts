import { navigationRef } from '../../config/navigation/navigationRef';

const waiting: (() => void)[] = [];

/** While the app starts, a navigation would be lost, so `navigate` waits. */
export function runWhenNavigationIsReady(navigate: () => void): void {
  if (navigationRef.current?.isReady()) navigate();
  else waiting.push(navigate);
}

export function runPendingNavigation(): void {
  for (const navigate of waiting.splice(0)) navigate();
}
