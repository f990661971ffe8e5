import { useEffect, useRef } from 'react';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { announce } from './announce';

type Props = {
  text: string | undefined;
  /** The first text is nothing new to the customer, such as a total. */
  onlyChanges?: boolean;
};

/**
 * Stands beside a message that comes or changes by itself, and has a screen reader say it. A live region of its own would
 * not do: browsers and phones hardly ever read out one that comes together with its text.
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
