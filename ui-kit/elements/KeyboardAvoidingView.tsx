import { useEffect } from 'react';
import {
  Keyboard,
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
} from 'react-native';
import { scrollToFieldSoon } from './scrollToField';

/** Makes room for the keyboard on phones, and scrolls to the focused field. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  // Scroll, because iPhones don't scroll to the field by themselves. `keyboardDidShow` is also sent when the keyboard
  // gets higher.
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', scrollToFieldSoon);
    return () => opening.remove();
  }, []);

  return (
    <NativeKeyboardAvoidingView
      // Add padding below the content on Android too, because edge-to-edge windows don't shrink for the keyboard.
      behavior="padding"
      onFocus={() => Keyboard.isVisible() && scrollToFieldSoon()}
      {...props}
    />
  );
}
