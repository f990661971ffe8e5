import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

/** How long the lines stay in place after a press, because the customer may press the same button again. */
const PAUSE_MS = 1000;

const IsPressing = createContext(false);
const ReportPress = createContext(() => {});

/** Content above the bag's lines must delay its changes with `useStableWhilePressing`. */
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

/** Call the returned function before a line's button changes the bag, so that the lines don't move. */
export const useKeepLinesInPlace = () => useContext(ReportPress);

/** Delays changes of `value` that could move a line's buttons under the customer's finger. */
export function useStableWhilePressing<Value>(value: Value): Value {
  const isPressing = useContext(IsPressing);
  const [steady, setSteady] = useState(value);
  if (!isPressing && steady !== value) setSteady(value);
  return isPressing ? steady : value;
}

/** Only delays the text's appearance and disappearance. A changed text is returned at once. */
export function useStableTextPresence(text?: string) {
  const isShown = useStableWhilePressing(!!text);
  const [latest, setLatest] = useState(text);
  if (text && text !== latest) setLatest(text);
  return isShown ? latest : undefined;
}
