import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * Keeps a part of a page under the finger while a press on it lengthens the page above, which scrolls by as much. The press
 * handler calls `hold`, and the part has to render with what the press changes.
 */
export function useScrollAnchor(page: RefObject<ScrollView | null>) {
  const part = useRef<View>(null);
  const heldAt = useRef<number>(undefined);

  // The test phone's views have no place on a screen.
  const topOfPart = () => part.current?.getBoundingClientRect?.().top;

  useLayoutEffect(() => {
    const [before, now] = [heldAt.current, topOfPart()];
    heldAt.current = undefined;
    if (before === undefined || now === undefined || before === now) return;
    const scrolled = page.current?.getNativeScrollRef()?.scrollTop ?? 0;
    page.current?.scrollTo({ y: scrolled + now - before, animated: false });
  });

  function hold() {
    heldAt.current = topOfPart();
  }

  return { part, hold };
}
