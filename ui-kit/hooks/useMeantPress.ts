import { isIntendedPress } from '@corvane/platform';
import { useId, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

export interface PressMeaning {
  /** Controls with the same value are one to a finger that presses twice, as each page's "Back" is. */
  standsFor?: string;
  /**
   * What a press does, if a late answer changes that under the finger, as from "Apply" to "Remove". A touch that comes before
   * anybody can have seen the change does nothing.
   */
  meaning?: string;
}

/**
 * Gives a handler that ignores a finger which presses again by mistake, and meant what was there before. All that is
 * pressable in the kit has it already.
 */
export function useMeantPress<Event extends PressEvent>(
  press?: (event: Event) => void,
  { standsFor, meaning }: PressMeaning = {},
) {
  const id = useId();
  const changedAt = useRef<number>(undefined);

  // A touch that has waited for React comes before its other effects.
  useLayoutEffect(() => {
    if (meaning) changedAt.current = performance.now();
  }, [meaning]);

  return (event: Event) => {
    if (isIntendedPress(standsFor ?? id, event?.nativeEvent, changedAt.current)) press?.(event);
  };
}
