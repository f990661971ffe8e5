import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** A double press on Back that should only lead to this page would also close it, and discard the new `choice`. */
export function useIgnoreSecondBackAfterChange(choice: unknown): void {
  const screen = useContext(NavigationContext);
  const [first] = useState(() => choice);
  const onFront = useEventCallback(() => {
    if (choice === first) return;
    const stopIgnoring = ignoreSecondBack();
    const stopListening = screen?.addListener('blur', () => {
      stopIgnoring();
      stopListening?.();
    });
  });

  useEffect(() => screen?.addListener('focus', onFront), [screen, onFront]);
}
