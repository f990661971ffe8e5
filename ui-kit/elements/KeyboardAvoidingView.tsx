import { os } from '@corvane/platform';
import { type KeyboardAvoidingViewProps, KeyboardAvoidingView as NativeKeyboardAvoidingView } from 'react-native';

export function KeyboardAvoidingView(props: KeyboardAvoidingViewProps) {
  return <NativeKeyboardAvoidingView behavior={os === 'ios' ? 'padding' : 'height'} {...props} />;
}
