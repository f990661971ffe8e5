import { appState, network } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';

const MINUTE_MS = 60_000;

type Options = {
  /** Whether there is anything to load. A return without takes no turn from the next. */
  isNeeded?: () => boolean;
  /** Whether somebody waits for what this loads. Then it runs at each return. */
  isAwaited?: () => boolean;
  /** The start has just loaded the same. */
  isLoadedAtStart?: boolean;
};

/**
 * Runs when the customer comes back to the app, and when the network is back: what failed before may succeed now. Of the
 * returns within a minute only the first counts at once, and the others when that minute is over.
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
