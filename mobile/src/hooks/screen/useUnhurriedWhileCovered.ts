import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';

/**
 * For a value that exchanges most of a screen. While the screen is covered, its new value arrives in a background
 * render, so the press that changed it does not wait for a page that nobody sees.
 */
export function useUnhurriedWhileCovered<Value>(value: Value): Value {
  const deferred = useDeferredValue(value);
  return useIsFocused() ? value : deferred;
}
