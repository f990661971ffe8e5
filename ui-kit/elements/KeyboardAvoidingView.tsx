import { useEffect } from 'react';
import {
  Keyboard,
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
} from 'react-native';
import { scrollToFieldSoon } from './scrollToField';

/**
 * Makes room for the keyboard, and scrolls to a field that would lie behind it, which an iPhone leaves there. Android draws
 * edge to edge, so its window no longer shrinks for the keyboard and needs the padding too. Browsers do both by themselves.
 */
export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  // The keyboard tells of itself again when its height changes.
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
