import { useEffect, useRef } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { announce } from './announce';

type Props = {
  text: string | undefined;
  /**
   * Announces the text only when it changes, not when it first appears. Use this for a text that is always visible,
   * such as the total price.
   */
  onlyChanges?: boolean;
};

/**
 * Lets a screen reader say a message that appears or changes by itself. Put this beside the message. An `aria-live`
 * region isn't enough: browsers and phones seldom announce a region that appears together with its text.
 */
export function Announcement({ text, onlyChanges = false }: Props) {
  const say = useEventCallback(useWhileFocused(announce));
  const isKnown = useRef(false);

  useEffect(() => {
    if (!text) return;
    if (isKnown.current || !onlyChanges) say(text);
    isKnown.current = true;
  }, [text, onlyChanges, say]);

  return null;
}
