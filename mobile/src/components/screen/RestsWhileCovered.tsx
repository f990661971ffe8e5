import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';

/** Longer than a modal's slide. */
const QUIET_MS = 500;

/**
 * For a costly part of a screen that only shows things. While the screen is covered, its children hear of the store's
 * changes once these have stopped, or when it returns to the front. They may miss states in between.
 */
export function RestsWhileCovered({ children }: { children: ReactNode }) {
  const appStore = useStore();
  const navigation = useNavigation();

  function subscribe(notify: () => void) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWatchingFocus = navigation.addListener('focus', notify);
    const unsubscribe = appStore.subscribe(() => {
      clearTimeout(timer);
      if (navigation.isFocused()) notify();
      else timer = setTimeout(notify, QUIET_MS);
    });
    return () => {
      clearTimeout(timer);
      stopWatchingFocus();
      unsubscribe();
    };
  }

  const [restingStore] = useState(() => ({ ...appStore, subscribe }));
  return <Provider store={restingStore}>{children}</Provider>;
}
