import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * How far the customer must scroll up before the button shows. Customers often scroll back a little to reach an item,
 * and the button shouldn't appear then.
 */
const WAY_UP = 150;

/**
 * Tells when to show the back-to-top button: if the customer has scrolled further than `maxScrollOffset`, and then
 * scrolls up. While they scroll down, the button would cover the content.
 */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const last = useRef(0);
  /** The scroll offset at which the customer began to scroll up. */
  const turn = useRef(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isGoingDown = contentOffset.y > last.current;
    // Limit the turning point to the list's end. Otherwise, an iPhone's list that bounces back from its end would count
    // as scrolled up.
    const end = contentSize.height - layoutMeasurement.height;
    turn.current = Math.min(isGoingDown ? contentOffset.y : turn.current, end);
    last.current = contentOffset.y;
    setIsShowToTopButton(contentOffset.y > maxScrollOffset && contentOffset.y < turn.current - WAY_UP);
  }

  return { isShowToTopButton, onScroll };
}
