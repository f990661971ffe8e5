import { useEffect } from 'react';
import {
  Keyboard,
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
} from 'react-native';
import { scrollToFieldSoon } from './scrollToField';

/**
 * Makes room for the keyboard, and scrolls to the focused field. iPhones don't scroll by themselves. Android needs the
 * room too, because its edge-to-edge windows don't shrink for the keyboard. Browsers need neither.
 */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  // Scroll at each `keyboardDidShow`. It is also sent when an open keyboard gets higher, which could cover the field.
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', scrollToFieldSoon);
    return () => opening.remove();
  }, []);

  return (
    <NativeKeyboardAvoidingView
      behavior="padding"
      onFocus={() => Keyboard.isVisible() && scrollToFieldSoon()}
      {...props}
    />
  );
}
