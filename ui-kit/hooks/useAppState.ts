import { appState } from '@corvane/platform';
import { useEffect, useSyncExternalStore } from 'react';
import { useEventCallback } from './useEventCallback';

type Handlers = { onForeground?: () => void; onBackground?: () => void };

/**
 * Calls `onForeground` and `onBackground` when the app's state changes, and returns this state as `appState`, such as
 * "active". On iPhones, `onForeground` can be called without `onBackground`, for example when the app switcher closes.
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
