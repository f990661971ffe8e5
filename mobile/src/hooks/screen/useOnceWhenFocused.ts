import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Calls `act` once for each new truthy value, as soon as this screen has the focus. */
export function useOnceWhenFocused<Value>(value: Value | undefined, act: (value: Value) => void): void {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const handled = useRef<Value>(undefined);
  const onValue = useEventCallback(act);

  useEffect(() => {
    // Also call `isFocused()`, because `isInFront` is stale if another screen has opened since the last render.
    if (!isInFront || !navigation.isFocused() || value === handled.current) return;
    handled.current = value;
    if (value) onValue(value);
  }, [isInFront, navigation, value, onValue]);
}
