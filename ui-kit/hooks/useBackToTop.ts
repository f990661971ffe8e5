import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** After a shorter way up, customers rarely want to go to the top. */
const WAY_UP = 150;

/** Pass `onScroll` to the list. Within `maxScrollOffset` of the top, the button is hidden. */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const last = useRef(0);
  /** Where the customer began to scroll up. */
  const turn = useRef(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isGoingDown = contentOffset.y > last.current;
    // An iPhone bounces back from the list's end, which isn't scrolling up.
    const end = contentSize.height - layoutMeasurement.height;
    turn.current = Math.min(isGoingDown ? contentOffset.y : turn.current, end);
    last.current = contentOffset.y;
    // While the customer scrolls down, the button would cover what they are reading.
    const hasScrolledUp = contentOffset.y < turn.current - WAY_UP;
    setIsShowToTopButton(contentOffset.y > maxScrollOffset && hasScrolledUp);
  }

  return { isShowToTopButton, onScroll };
}
