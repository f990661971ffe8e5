import { isBrowser } from '@corvane/platform';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { AnyStyle } from '../styles/Style';

const IsUnseen = createContext(false);

/** Whoever presses by mistake does so earlier. */
export const SEEN_MS = 400;
const ARRIVED_AND_SEEN_MS = 300 + SEEN_MS;

interface PressableOnceSeenProps {
  /** For what appears at once. By default, there is time for it to slide in. */
  afterMs?: number;
  children: ReactNode;
}

/**
 * For what comes under a finger that may press again, such as a sheet: its controls take no touch before the customer can
 * have seen them. Keyboards and screen readers reach a control only by choosing it, so their presses count from the start.
 */
export function PressableOnceSeen({ afterMs = ARRIVED_AND_SEEN_MS, children }: PressableOnceSeenProps) {
  const isPageUnseen = useContext(IsUnseen);
  const [isUnseen, setIsUnseen] = useState(afterMs > 0);

  useEffect(() => {
    const timer = setTimeout(setIsUnseen, afterMs, false);
    return () => clearTimeout(timer);
  }, [afterMs]);

  return <IsUnseen value={isUnseen || isPageUnseen}>{children}</IsUnseen>;
}

// On a phone this would also keep a list in the control from scrolling.
const OUT_OF_REACH: AnyStyle = { pointerEvents: 'none' };

/** For `Touchable`. A browser's click does not say whether a finger made it, so there the control is out of its reach. */
export function useOnceSeen(press: (event: GestureResponderEvent) => void) {
  const isUnseen = useContext(IsUnseen);

  return {
    reach: isBrowser && isUnseen && OUT_OF_REACH,
    press(event: GestureResponderEvent) {
      const isTouch = !isBrowser && event?.nativeEvent.changedTouches?.length > 0;
      if (!isUnseen || !isTouch) press(event);
    },
  };
}
