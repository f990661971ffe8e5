import { appState } from '@corvane/platform';
import { useEffect, useSyncExternalStore } from 'react';
import { useEventCallback } from './useEventCallback';

type Handlers = { onForeground?: () => void; onBackground?: () => void };

/**
 * Returns the app's state, such as "active". On iPhones, a short look at the app switcher can call `onForeground`
 * without an earlier `onBackground`.
 */
export function useAppState({ onForeground, onBackground }: Handlers = {}) {
  const handleForeground = useEventCallback(() => onForeground?.());
  const handleBackground = useEventCallback(() => onBackground?.());

  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((next) => {
      // Also call `onForeground` after the state "inactive", which iPhones report for example while the app switcher is
      // open.
      if (next === 'active' && previous !== 'active') handleForeground();
      if (next === 'background' && previous !== 'background') handleBackground();
      previous = next;
    });
  }, [handleForeground, handleBackground]);

  return { appState: useSyncExternalStore(appState.onChange, appState.current) };
}
