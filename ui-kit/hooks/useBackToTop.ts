import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * How far customers must scroll up before the "back to top" button shows. After a shorter scroll, they rarely want to
 * go to the top.
 */
const WAY_UP = 150;

/**
 * Returns whether to show a "back to top" button, and `onScroll`, which you must pass to the list. Within
 * `maxScrollOffset` of the top, the button is hidden.
 */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const last = useRef(0);
  /** The scroll offset at which the customer began to scroll up. */
  const turn = useRef(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isGoingDown = contentOffset.y > last.current;
    // Ignore the bounce at the list's end. An iPhone can scroll past the end and back, which must not count as
    // scrolling up.
    const end = contentSize.height - layoutMeasurement.height;
    turn.current = Math.min(isGoingDown ? contentOffset.y : turn.current, end);
    last.current = contentOffset.y;
    // False while the customer scrolls down. This hides the button, which would otherwise cover what they are reading.
    const hasScrolledUp = contentOffset.y < turn.current - WAY_UP;
    setIsShowToTopButton(contentOffset.y > maxScrollOffset && hasScrolledUp);
  }

  return { isShowToTopButton, onScroll };
}
