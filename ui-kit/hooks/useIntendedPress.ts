import { isIntendedPress } from '@corvane/platform';
import { useId, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

export interface PressMeaning {
  /** Controls with the same value count as one control in a double press, such as the "Back" buttons of all pages. */
  sameControlAs?: string;
  /**
   * Describes what a press does, if a response can change that, for example from "apply" to "remove". After a change,
   * presses are ignored until the customer can have seen it.
   */
  meaning?: string;
}

/**
 * Returns a press handler that ignores accidental presses, such as the second half of a double press on another
 * control. All pressable components of the kit already use this.
 */
export function useIntendedPress<Event extends PressEvent>(
  press?: (event: Event) => void,
  { sameControlAs, meaning }: PressMeaning = {},
) {
  const id = useId();
  const changedAt = useRef<number>(undefined);

  // A layout effect, because a pending touch can be handled before normal effects run.
  useLayoutEffect(() => {
    if (meaning) changedAt.current = performance.now();
  }, [meaning]);

  return (event: Event) => {
    if (isIntendedPress(sameControlAs ?? id, event?.nativeEvent, changedAt.current)) press?.(event);
  };
}
