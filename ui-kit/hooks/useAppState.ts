import { appState } from '@corvane/platform';
import { useEffect, useSyncExternalStore } from 'react';
import { useEventCallback } from './useEventCallback';

export function useAppState({ onForeground }: { onForeground?: () => void } = {}) {
  const handleForeground = useEventCallback(() => onForeground?.());

  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((next) => {
      if (next === 'active' && previous !== 'active') handleForeground();
      previous = next;
    });
  }, [handleForeground]);

  return { appState: useSyncExternalStore(appState.onChange, appState.current) };
}
