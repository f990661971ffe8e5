import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Provider, useStore } from 'react-redux';

/** Longer than a modal's slide animation, which the update of a covered screen could slow down. */
const QUIET_MS = 500;

/** While another page is in front, Redux updates reach the children late. Not for parts that must react at once. */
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
