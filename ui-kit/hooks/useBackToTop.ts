import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Customers who only correct where they have stopped scroll up by less, and press something next. */
const WAY_UP = 150;

/**
 * The back-to-top button shows once the customer scrolls up again, while the list is scrolled further than
 * `maxScrollOffset`. On the way down, it would cover what they came for.
 */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const last = useRef(0);
  /** Where the customer began to scroll up. */
  const turn = useRef(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isGoingDown = contentOffset.y > last.current;
    // An iPhone's list bounces back from its end, and any list moves up when its end gets shorter.
    const end = contentSize.height - layoutMeasurement.height;
    turn.current = Math.min(isGoingDown ? contentOffset.y : turn.current, end);
    last.current = contentOffset.y;
    setIsShowToTopButton(contentOffset.y > maxScrollOffset && contentOffset.y < turn.current - WAY_UP);
  }

  return { isShowToTopButton, onScroll };
}
