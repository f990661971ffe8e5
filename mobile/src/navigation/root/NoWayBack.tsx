import { isBrowser } from '@corvane/platform';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { BackHandler } from 'react-native';

/**
 * Keeps Android's back button from closing a loader. Whoever opened the loader replaces or closes the top route when
 * done, which would then be another screen, or the tabs.
 */
export function NoWayBack({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront || isBrowser) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isInFront]);

  return children;
}
