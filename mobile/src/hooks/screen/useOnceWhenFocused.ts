import { useEventCallback } from '@corvane/ui-kit';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Acts once on each new value. A value that comes while another screen is in front waits until this one is. */
export function useOnceWhenFocused<Value>(value: Value | undefined, act: (value: Value) => void): void {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const handled = useRef<Value>(undefined);
  const onValue = useEventCallback(act);

  useEffect(() => {
    // Another screen may have opened since this was drawn.
    if (!isInFront || !navigation.isFocused() || value === handled.current) return;
    handled.current = value;
    if (value) onValue(value);
  }, [isInFront, navigation, value, onValue]);
}
