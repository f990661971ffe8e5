import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/**
 * When the customer returns to this page, ignores Back for a moment if `choice` has changed. Otherwise, a double press
 * on Back would also close this page and discard the choice.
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
