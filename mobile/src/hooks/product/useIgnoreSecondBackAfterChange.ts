import { ignoreSecondBack } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/**
 * Protects the customer's choices for a dish from a double press on Back. The first press closes a page that lies over
 * the dish's page. The second press would close the dish's page, too, so it is ignored if `choice` has changed since
 * the dish was opened.
 */
export function useIgnoreSecondBackAfterChange(choice: unknown): void {
  const screen = useContext(NavigationContext);
  const [first] = useState(() => choice);
  const onFront = useEventCallback(() => {
    if (choice !== first) ignoreSecondBack();
  });

  useEffect(() => screen?.addListener('focus', onFront), [screen, onFront]);
}
