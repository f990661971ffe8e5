import { isIntendedPress } from '@corvane/platform';
import { useId, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

/**
 * Options for `useIntendedPress` and `Touchable`. They help to recognize presses that the customer meant for something
 * else.
 */
export interface IntendedPressOptions {
  /**
   * An id that several controls share, such as the "Back" buttons of all pages. A quick second press on another control
   * is ignored, unless both controls have the same id.
   */
  sameControlAs?: string;
  /**
   * What a press does now, such as "apply" or "remove". Set this if the button's action can change by itself, for
   * example after a server's response. A press right after the change is ignored, because the customer hasn't seen the
   * new action yet.
   */
  meaning?: string;
}

/**
 * Returns a press handler that ignores accidental presses, such as the second half of a double press if another control
 * has appeared at this place. `Touchable` and `Text` already use this.
 */
export function useIntendedPress<Event extends PressEvent>(
  press?: (event: Event) => void,
  { sameControlAs, meaning }: IntendedPressOptions = {},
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
