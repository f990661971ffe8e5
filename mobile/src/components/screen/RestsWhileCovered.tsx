import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';

/**
 * How long a covered screen waits before it updates. Longer than a modal's slide animation, which the update could slow
 * down.
 */
const QUIET_MS = 500;

/**
 * While another page is in front, the children "rest": Redux updates reach them after a delay, to keep animations
 * smooth. Don't use this for parts that must react to every change.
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
