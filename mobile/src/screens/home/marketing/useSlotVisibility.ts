import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/**
 * Tells a carousel when its lower edge has scrolled into view. Put `onLayout` on a view that reaches from the page's
 * top to that edge, because browsers report changes of a view's height, but not of its position.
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
