/*
 * Calls `run` when the app returns to the foreground after at least 30 minutes in the background.
 */
import { useAppState } from '@corvane/ui-kit';
import { useRef } from 'react';

const LONG_ABSENCE_MS = 30 * 60_000;

export function useAfterLongAbsence(run: () => void): void {
  const leftAt = useRef<number>(undefined);

  useAppState({
    onBackground() {
      leftAt.current = Date.now();
    },
    onForeground() {
      if (leftAt.current && Date.now() - leftAt.current >= LONG_ABSENCE_MS) run();
    },
  });
}
