import { isBrowser } from '@corvane/platform';

/**
 * Returns the props that make a part of a text a link. In browsers, it also handles Enter, because React Native's
 * `onPress` on a text ignores the keyboard.
 */
export function getInlineLinkProps(onPress: () => void) {
  const onKeyDown = ({ key }: { key: string }) => key === 'Enter' && onPress();
  return { role: 'link', onPress, ...(isBrowser && { onKeyDown }) } as const;
}
