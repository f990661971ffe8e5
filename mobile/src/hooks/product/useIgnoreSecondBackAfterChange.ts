import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** Stops an accidental double press on Back from discarding the changed `choice`. */
export function useIgnoreSecondBackAfterChange(choice: unknown): void {
  const screen = useContext(NavigationContext);
  const [first] = useState(() => choice);
  // Runs whenever this page gets the focus, for example after the page above it was closed.
  const onFront = useEventCallback(() => {
    if (choice !== first) ignoreSecondBack();
  });

  useEffect(() => screen?.addListener('focus', onFront), [screen, onFront]);
}
