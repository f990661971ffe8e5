import { isMeant } from '@corvane/platform';
import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressEvent = Pick<GestureResponderEvent, 'nativeEvent'> | { nativeEvent: MouseEvent };

/**
 * Gives a handler that ignores a finger which presses again by mistake, and meant what was there before. All that is
 * pressable in the kit has it already. Controls with the same `standsFor` are one to the customer.
 */
export function useMeantPress<Event extends PressEvent>(press?: (event: Event) => void, standsFor?: string) {
  const id = useId();

  return (event: Event) => {
    if (isMeant(standsFor ?? id, event?.nativeEvent)) press?.(event);
  };
}
