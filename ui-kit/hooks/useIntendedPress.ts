import { acceptPress } from '@corvane/platform';
import { useId, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

/** Options for `useIntendedPress` and `Touchable`, which ignore accidental presses. */
export interface IntendedPressOptions {
  /**
   * If one button replaces another, a quick second press is ignored. To accept it, pass the same string to both
   * buttons, such as "back" for the back buttons of two pages.
   */
  sameControlAs?: string;
  /**
   * What a press does now, such as "apply" or "remove". Right after this changes to another string, a press is ignored.
   * The customer probably meant the old action.
   */
  meaning?: string;
}

/**
 * Returns a press handler that ignores accidental presses, for example on a button that has just replaced another one.
 * Not needed for `Touchable` and `Text`, which already use this hook.
 */
export function useIntendedPress<Event extends PressEvent>(
  press?: (event: Event) => void,
  { sameControlAs, meaning }: IntendedPressOptions = {},
) {
  const id = useId();
  const changedAt = useRef<number>(undefined);

  // Record when `meaning` changed, so that `acceptPress` can ignore a press right after the change. A normal effect
  // could run after this press.
  useLayoutEffect(() => {
    if (meaning) changedAt.current = performance.now();
  }, [meaning]);

  return (event: Event) => {
    if (acceptPress(sameControlAs ?? id, event?.nativeEvent, changedAt.current)) press?.(event);
  };
}
