import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/**
 * Ignores a double press on Back when the page above closes. The second press would close this page, and discard the
 * changed `choice`.
 */
export function useIgnoreSecondBackAfterChange(choice: unknown): void {
  const screen = useContext(NavigationContext);
  const [first] = useState(() => choice);
  // Runs whenever this page gets the focus, for example after the page above it was closed.
  const onFront = useEventCallback(() => {
    if (choice !== first) ignoreSecondBack();
  });

  useEffect(() => screen?.addListener('focus', onFront), [screen, onFront]);
}
