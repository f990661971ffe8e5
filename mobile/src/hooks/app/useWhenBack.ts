import { network } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';

/** Runs when the customer comes back to the app, and when the network is back: what failed before may succeed now. */
export function useWhenBack(run: () => unknown): void {
  const runLatest = useEventCallback(() => void run());

  useAppState({ onForeground: runLatest });
  useEffect(() => {
    let wasReachable = true;
    return network.onChange(({ isInternetReachable }) => {
      if (isInternetReachable && !wasReachable) runLatest();
      wasReachable = isInternetReachable;
    });
  }, [runLatest]);
}
