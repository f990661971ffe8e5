import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * How far the customer must scroll up before the button shows. Customers often scroll back a little to reach an item,
 * and the button shouldn't appear then.
 */
const WAY_UP = 150;

/**
 * `isShowToTopButton` is true if the customer has scrolled up by more than `WAY_UP` and is still further down than
 * `maxScrollOffset`. While they scroll down, the button would cover the content.
 */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const last = useRef(0);
  /** The scroll offset at which the customer began to scroll up. */
  const turn = useRef(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isGoingDown = contentOffset.y > last.current;
    // An iPhone's list bounces back from its end. Limit `turn` to the end, so that this doesn't count as scrolling up.
    const end = contentSize.height - layoutMeasurement.height;
    turn.current = Math.min(isGoingDown ? contentOffset.y : turn.current, end);
    last.current = contentOffset.y;
    setIsShowToTopButton(contentOffset.y > maxScrollOffset && contentOffset.y < turn.current - WAY_UP);
  }

  return { isShowToTopButton, onScroll };
}
