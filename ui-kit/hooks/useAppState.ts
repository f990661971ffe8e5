import { appState } from '@corvane/platform';
import { useEffect, useSyncExternalStore } from 'react';
import { useEventCallback } from './useEventCallback';

type Handlers = { onForeground?: () => void; onBackground?: () => void };

/** On iPhones, `onForeground` can be called without `onBackground`, for example when the app switcher closes. */
export function useAppState({ onForeground, onBackground }: Handlers = {}) {
  const handleForeground = useEventCallback(() => onForeground?.());
  const handleBackground = useEventCallback(() => onBackground?.());

  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((next) => {
      // While the app switcher is open, an iPhone app is "inactive", not "background".
      if (next === 'active' && previous !== 'active') handleForeground();
      if (next === 'background' && previous !== 'background') handleBackground();
      previous = next;
    });
  }, [handleForeground, handleBackground]);

  return { appState: useSyncExternalStore(appState.onChange, appState.current) };
}
