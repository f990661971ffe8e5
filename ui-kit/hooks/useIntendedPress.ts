import { acceptPress } from '@corvane/platform';
import { useId, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

export interface IntendedPressOptions {
  /** A quick second press on another button is ignored, unless both have the same string, such as "back". */
  sameControlAs?: string;
  /**
   * What a press does now, such as "apply" or "remove". Right after a change, a press probably means the old action,
   * and is ignored.
   */
  meaning?: string;
}

/**
 * Ignores accidental presses, for example on a button that has just replaced another one. `Touchable` and `Text` use
 * this already.
 */
export function useIntendedPress<Event extends PressEvent>(
  press?: (event: Event) => void,
  { sameControlAs, meaning }: IntendedPressOptions = {},
) {
  const id = useId();
  const changedAt = useRef<number>(undefined);

  // Use a layout effect, because a normal one could run after the press that must be ignored.
  useLayoutEffect(() => {
    if (meaning) changedAt.current = performance.now();
  }, [meaning]);

  return (event: Event) => {
    if (acceptPress(sameControlAs ?? id, event?.nativeEvent, changedAt.current)) press?.(event);
  };
}
