import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';

/** Calls `handle` each time the customer returns to the screen, but not when the screen opens. */
export function useOnReturn(handle: () => void): void {
  const wasOpen = useRef(false);

  useFocusEffect(
    useEventCallback(() => {
      if (wasOpen.current) handle();
      wasOpen.current = true;
    }),
  );
}
