import { isBrowser } from '@corvane/platform';

export function getInlineLinkProps(onPress: () => void) {
  // Handle Enter, because React Native's `onPress` on a text ignores the keyboard in browsers.
  const onKeyDown = ({ key }: { key: string }) => key === 'Enter' && onPress();
  return { role: 'link', onPress, ...(isBrowser && { onKeyDown }) } as const;
}
