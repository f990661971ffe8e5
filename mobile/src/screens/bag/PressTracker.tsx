import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

/**
 * After a press on a line's button, the content above the lines stays as it is for this time. Otherwise, the button
 * could move away before the customer presses it again.
 */
const PAUSE_MS = 1000;

const IsPressing = createContext(false);
const ReportPress = createContext(() => {});

/**
 * Keeps the buttons of the bag's lines in their place while the customer presses them. For this, the content above the
 * lines must use `useStableWhilePressing` or `useStableTextPresence`.
 */
export function PressTracker({ children }: { children: ReactNode }) {
  const [isPressing, setIsPressing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const reportPress = useEventCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(setIsPressing, PAUSE_MS, false);
    setIsPressing(true);
  });

  return (
    <ReportPress value={reportPress}>
      <IsPressing value={isPressing}>{children}</IsPressing>
    </ReportPress>
  );
}

/**
 * Returns a function that keeps the lines in their place for a moment. Call it when the customer presses a button of a
 * line, before the bag changes.
 */
export const useReportPress = () => useContext(ReportPress);

/** Returns `value`. While the customer presses buttons of the lines, returns the value from before the first press. */
export function useStableWhilePressing<Value>(value: Value): Value {
  const isPressing = useContext(IsPressing);
  const [steady, setSteady] = useState(value);
  if (!isPressing && steady !== value) setSteady(value);
  return isPressing ? steady : value;
}

/**
 * Returns `text`. While the customer presses buttons of the lines, the words can change, but the text neither appears
 * nor disappears, because that would move the lines.
 */
export function useStableTextPresence(text?: string) {
  const before = useStableWhilePressing(text);
  return before && (text || before);
}
