import { isBrowser } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';

type PressListener = (press: object) => void;

const ListenersContext = createContext(new Set<PressListener>());

/** Tells all `OutsidePressHandler`s about each press in the app, and about the Escape key in browsers. */
export function OutsidePressProvider({ children }: { children: ReactNode }) {
  const [listeners] = useState(() => new Set<PressListener>());

  useEffect(() => {
    if (!isBrowser) return;

    function reportEscape(event: KeyboardEvent) {
      if (event.key !== 'Escape') return;
      for (const listener of listeners) listener(event);
    }
    // Use the capture phase, because text fields stop the event's bubbling.
    document.addEventListener('keydown', reportEscape, true);
    return () => document.removeEventListener('keydown', reportEscape, true);
  }, [listeners]);

  function report({ nativeEvent }: GestureResponderEvent) {
    // Wait until each `OutsidePressHandler` knows whether the press is inside it.
    queueMicrotask(() => {
      for (const listener of listeners) listener(nativeEvent);
    });
    // Return false, so that the pressed button still gets the press.
    return false;
  }

  return (
    <View style={styles.app} onStartShouldSetResponderCapture={report}>
      <ListenersContext value={listeners}>{children}</ListenersContext>
    </View>
  );
}

type OutsidePressHandlerProps = ViewProps & { onOutsidePress: () => void; disabled?: boolean };

/** Calls `onOutsidePress` for a press outside the view or on the Escape key, for example to close a tooltip. */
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
