import { useEffect, useRef } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { announce } from './announce';

type Props = {
  text: string | undefined;
  /** Doesn't announce the first text. Use this for a text that is always visible, such as the total price. */
  onlyChanges?: boolean;
};

/** Makes screen readers announce `text` when it appears or changes, while its screen is focused. */
export function Announcement({ text, onlyChanges = false }: Props) {
  const say = useEventCallback(useWhileFocused(announce));
  const isKnown = useRef(false);

  // Not an `aria-live` region: screen readers seldom announce one that appears together with its text.
  useEffect(() => {
    if (!text) return;
    if (isKnown.current || !onlyChanges) say(text);
    isKnown.current = true;
  }, [text, onlyChanges, say]);

  return null;
}
