import { isBrowser } from '@corvane/platform';

/** Makes a run of text a link. In a browser a pressable text does not answer the keyboard by itself. */
export function inlineLinkProps(onPress: () => void) {
  const onKeyDown = ({ key }: { key: string }) => key === 'Enter' && onPress();
  return { role: 'link', onPress, ...(isBrowser && { onKeyDown }) } as const;
}
