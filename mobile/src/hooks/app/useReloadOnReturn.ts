import { appState, network } from '@corvane/platform';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';

const MINUTE_MS = 60_000;

type Options = {
  /** If this function returns false, `run` isn't called. */
  isNeeded?: () => boolean;
  /** If this function returns true, `run` may be called more than once a minute. */
  isAwaited?: () => boolean;
  /** Set this if the app loads the same data when it starts, or the data could be loaded twice within seconds. */
  isLoadedAtStart?: boolean;
};

/** Calls `run` when the customer returns to the app, at most once a minute, and when the network is back. */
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
    const stopListening = network.onReconnect(runNow);
    return () => {
      stopListening();
      clearTimeout(nextRun.current);
    };
  }, [isLoadedAtStart, runNow]);
}
