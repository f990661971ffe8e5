import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

/** Call `rememberPosition` before you add content above `part`, which then stays in place. */
export function useScrollAnchor(page: RefObject<ScrollView | null>) {
  const part = useRef<View>(null);
  const topBefore = useRef<number>(undefined);

  // Returns `undefined` in unit tests, where views have no layout.
  const getTop = () => part.current?.getBoundingClientRect?.().top;

  // Scroll as far as `part` has moved since the last call of `rememberPosition`.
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
