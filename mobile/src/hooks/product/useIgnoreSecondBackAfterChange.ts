import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/**
 * Whatever holds a choice for a dish passes it here. Once the customer has changed it, the second half of a double press
 * on Back, which was for the page above, doesn't close the dish.
 */
export function useIgnoreSecondBackAfterChange(choice: unknown): void {
  const screen = useContext(NavigationContext);
  const [first] = useState(() => choice);
  const onFront = useEventCallback(() => {
    if (choice !== first) ignoreSecondBack();
  });

  useEffect(() => screen?.addListener('focus', onFront), [screen, onFront]);
}
