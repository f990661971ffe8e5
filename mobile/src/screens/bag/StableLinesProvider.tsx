import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

/** How long the bag's lines stay in place after a press, so that the customer can press the same button again. */
const PAUSE_MS = 1000;

const IsPressing = createContext(false);
const ReportPress = createContext(() => {});

/**
 * Keeps the bag's lines from moving while the customer presses a line's buttons. Content above the lines must delay its
 * changes with `useStableWhilePressing`.
 */
export function StableLinesProvider({ children }: { children: ReactNode }) {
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
 * Returns a function that keeps the bag's lines in place for a second. Call this function before a line's button
 * changes the bag, so that the lines don't move under the customer's finger.
 */
export const useKeepLinesInPlace = () => useContext(ReportPress);

/**
 * Returns `value`, but delays its changes while the customer presses a line's buttons. Otherwise, these buttons could
 * move under the finger.
 */
export function useStableWhilePressing<Value>(value: Value): Value {
  const isPressing = useContext(IsPressing);
  const [steady, setSteady] = useState(value);
  if (!isPressing && steady !== value) setSteady(value);
  return isPressing ? steady : value;
}

/**
 * Like `useStableWhilePressing`, but delays only the text's appearance and disappearance. A changed text, such as a new
 * count, is returned at once.
 */
export function useStableTextPresence(text?: string) {
  const before = useStableWhilePressing(text);
  return before && (text || before);
}
