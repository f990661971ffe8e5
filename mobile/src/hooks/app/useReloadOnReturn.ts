import { appState, network } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';

const MINUTE_MS = 60_000;

type Options = {
  /** Returns whether there is anything to load. If not, `run` isn't called. */
  isNeeded?: () => boolean;
  /** Returns true if the customer needs the data at once. Then `run` may be called more than once a minute. */
  isAwaited?: () => boolean;
  /**
   * Pass true if the app already loads this data when it starts. Otherwise, the data could be loaded twice within a few
   * seconds.
   */
  isLoadedAtStart?: boolean;
};

/**
 * Calls `run` when the customer returns to the app, by default at most once a minute. Also calls it when the network is
 * back, without this limit.
 */
export function useReloadOnReturn(run: () => unknown, options: Options = {}): void {
  const { isNeeded = () => true, isAwaited, isLoadedAtStart = false } = options;
  const lastRunAt = useRef(Number.NEGATIVE_INFINITY);
  const nextRun = useRef<ReturnType<typeof setTimeout>>(undefined);

  const runNow = useEventCallback(() => {
    clearTimeout(nextRun.current);
    if (!isNeeded()) return;
    run();
    lastRunAt.current = Date.now();
  });

  const runInTurn = useEventCallback(() => {
    const age = Math.abs(Date.now() - lastRunAt.current);
    if (age >= MINUTE_MS || isAwaited?.()) return runNow();
    clearTimeout(nextRun.current);
    nextRun.current = setTimeout(() => appState.current() !== 'background' && runNow(), MINUTE_MS - age);
  });

  useAppState({ onForeground: runInTurn });
  useEffect(() => {
    if (isLoadedAtStart) lastRunAt.current = Date.now();
    let wasReachable = true;
    const stopListening = network.onChange(({ isInternetReachable }) => {
      if (isInternetReachable && !wasReachable) runNow();
      wasReachable = isInternetReachable;
    });
    return () => {
      stopListening();
      clearTimeout(nextRun.current);
    };
  }, [isLoadedAtStart, runNow]);
}
