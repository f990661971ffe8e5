import { navigationRef } from '../../config/navigation/navigationRef';

const waiting: (() => void)[] = [];

/** For what must not get lost while the start-up loader or its error page stands in for the navigators. */
export function runWhenNavigationIsReady(navigate: () => void): void {
  if (navigationRef.current?.isReady()) navigate();
  else waiting.push(navigate);
}

export function runPendingNavigation(): void {
  for (const navigate of waiting.splice(0)) navigate();
}
