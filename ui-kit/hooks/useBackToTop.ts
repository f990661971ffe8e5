import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The back-to-top button shows while the list is scrolled further than `maxScrollOffset`. */
export function useBackToTop({ maxScrollOffset = 0 }: { maxScrollOffset?: number } = {}) {
  const [isShowToTopButton, setIsShowToTopButton] = useState(false);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsShowToTopButton(nativeEvent.contentOffset.y > maxScrollOffset);
  return { isShowToTopButton, onScroll };
}
