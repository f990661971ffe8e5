import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

/** Whoever presses a button again has done so by then. */
const PAUSE_MS = 1000;

const IsPressing = createContext(false);
const NotePress = createContext(() => {});

/** Around the bag's list. While the customer presses the buttons of its lines, nothing may come or go above them. */
export function PressTracker({ children }: { children: ReactNode }) {
  const [isPressing, setIsPressing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const notePress = useEventCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(setIsPressing, PAUSE_MS, false);
    setIsPressing(true);
  });

  return (
    <NotePress value={notePress}>
      <IsPressing value={isPressing}>{children}</IsPressing>
    </NotePress>
  );
}

/** Gives the function to call before a press on a line's button changes the bag. */
export const useReportPress = () => useContext(NotePress);

/** The value, which stays as it was before the first press until the customer pauses. */
export function useStableWhilePressing<Value>(value: Value): Value {
  const isPressing = useContext(IsPressing);
  const [steady, setSteady] = useState(value);
  if (!isPressing && steady !== value) setSteady(value);
  return isPressing ? steady : value;
}

/** For a text that may change at once, but moves the lines when it comes or goes. */
export function useStableTextPresence(text?: string) {
  const before = useStableWhilePressing(text);
  return before && (text || before);
}
