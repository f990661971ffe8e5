import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';

/** Runs whenever the customer comes back to the screen. Opening it does not count. */
export function useOnReturn(handle: () => void): void {
  const wasOpen = useRef(false);

  useFocusEffect(
    useEventCallback(() => {
      if (wasOpen.current) handle();
      wasOpen.current = true;
    }),
  );
}
