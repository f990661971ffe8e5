import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * Keeps `part` in its place on the screen when a press adds content above it, by scrolling the page. Call
 * `rememberPosition` in the press handler. The page scrolls after the next render of the component that uses this hook,
 * so the new content must already appear in this render.
 */
export function useScrollAnchor(page: RefObject<ScrollView | null>) {
  const part = useRef<View>(null);
  const topBefore = useRef<number>(undefined);

  // Returns `undefined` in unit tests, where views have no layout.
  const getTop = () => part.current?.getBoundingClientRect?.().top;

  useLayoutEffect(() => {
    const [before, now] = [topBefore.current, getTop()];
    topBefore.current = undefined;
    if (before === undefined || now === undefined || before === now) return;
    const scrolled = page.current?.getNativeScrollRef()?.scrollTop ?? 0;
    page.current?.scrollTo({ y: scrolled + now - before, animated: false });
  });

  function rememberPosition() {
    topBefore.current = getTop();
  }

  return { part, rememberPosition };
}
