import type { StoreInfo } from '@corvane/core';
import { useThrottle } from '@corvane/ui-kit';
import { useRef } from 'react';
import { rootRoutes } from './goTo';

/** `isInFront` turns false when the customer leaves while the pick waits for its menu. */
type Pick = (store: StoreInfo, isInFront: () => boolean) => Promise<void>;

const frontRoute = () => rootRoutes().at(-1)?.key;

/**
 * A second press would add a reorder's lines twice, or close one screen too many. The function never changes and
 * always runs the latest `pick`, so it can travel in a route parameter.
 */
export function useOnePickAtATime(pick: Pick) {
  const isRunning = useRef(false);

  return useThrottle((store: StoreInfo) => {
    if (isRunning.current) return;
    isRunning.current = true;
    const startedIn = frontRoute();
    void pick(store, () => frontRoute() === startedIn).finally(() => {
      isRunning.current = false;
    });
  });
}
