import { isBrowser } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';

type PressListener = (press: object) => void;

const ListenersContext = createContext(new Set<PressListener>());

/** Sees the start of every press in the app, and in a browser the Escape key, and takes none of them. */
export function OutsidePressProvider({ children }: { children: ReactNode }) {
  const [listeners] = useState(() => new Set<PressListener>());

  useEffect(() => {
    if (!isBrowser) return;

    function reportEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return;
      for (const listener of listeners) listener(event);
    }
    // On the way down, because text fields let no key pass upwards.
    document.addEventListener('keydown', reportEscape, true);
    return () => document.removeEventListener('keydown', reportEscape, true);
  }, [listeners]);

  function report({ nativeEvent }: GestureResponderEvent) {
    // The press has yet to travel down to the views that it hit.
    queueMicrotask(() => {
      for (const listener of listeners) listener(nativeEvent);
    });
    return false;
  }

  return (
    <View style={styles.app} onStartShouldSetResponderCapture={report}>
      <ListenersContext value={listeners}>{children}</ListenersContext>
    </View>
  );
}

type OutsidePressHandlerProps = ViewProps & { onOutsidePress: () => void; disabled?: boolean };

/** A view that reports each press that starts anywhere else, and Escape, so that whatever it has opened can close. */
export function OutsidePressHandler({ onOutsidePress, disabled, ...viewProps }: OutsidePressHandlerProps) {
  const listeners = use(ListenersContext);
  const lastPressInside = useRef<object>(undefined);
  const listener = useEventCallback((press: object) => {
    if (!disabled && press !== lastPressInside.current) onOutsidePress();
  });

  useEffect(() => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [listeners, listener]);

  function noteInside({ nativeEvent }: GestureResponderEvent) {
    lastPressInside.current = nativeEvent;
    return false;
  }

  return <View {...viewProps} onStartShouldSetResponderCapture={noteInside} />;
}

const styles = StyleSheet.create({ app: { flex: 1 } });
