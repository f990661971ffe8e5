import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/**
 * Keeps a part of the page in its place on the screen when a press makes the content above it longer: the page scrolls
 * by the difference. Call `rememberPosition` in the press handler. The part must render in the same update as the
 * content above.
 */
export function useScrollAnchor(page: RefObject<ScrollView | null>) {
  const part = useRef<View>(null);
  const topBefore = useRef<number>(undefined);

  // Undefined in unit tests, where views have no layout.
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
