import { appState, network } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';

const MINUTE_MS = 60_000;

type Options = {
  /** Whether somebody waits for what this loads. Then it runs at each return. */
  isAwaited?: () => boolean;
  /** The start has just loaded the same. */
  isLoadedAtStart?: boolean;
};

/**
 * Runs when the customer comes back to the app, and when the network is back: what failed before may succeed now. Of the
 * returns within a minute only the first counts at once, and the others when that minute is over. A run that gives `false`
 * had nothing to load, and takes no turn from the next.
 */
export function useWhenBack(run: () => unknown, { isAwaited, isLoadedAtStart = false }: Options = {}): void {
  const lastRunAt = useRef(Number.NEGATIVE_INFINITY);
  const nextRun = useRef<ReturnType<typeof setTimeout>>(undefined);

  const runNow = useEventCallback(() => {
    clearTimeout(nextRun.current);
    if (run() !== false) lastRunAt.current = Date.now();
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
