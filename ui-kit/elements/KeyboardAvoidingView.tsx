import { useEffect } from 'react';
import {
  Keyboard,
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
} from 'react-native';
import { scrollToFieldSoon } from './scrollToField';

/** Unlike React Native's, also scrolls to the focused field. */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  // iPhones don't scroll to the focused field by themselves.
  useEffect(() => {
    const opening = Keyboard.addListener('keyboardDidShow', scrollToFieldSoon);
    return () => opening.remove();
  }, []);

  return (
    <NativeKeyboardAvoidingView
      // Android needs the padding too, because edge-to-edge windows don't shrink for the keyboard.
      behavior="padding"
      onFocus={() => Keyboard.isVisible() && scrollToFieldSoon()}
      {...props}
    />
  );
}
