import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/**
 * Tells a carousel when the page has been scrolled to its lower edge. `onLayout` goes on a view that holds the page
 * from its top to that edge: a browser reports when a view's height changes, but not when a view moves.
 */
export function useSlotVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
