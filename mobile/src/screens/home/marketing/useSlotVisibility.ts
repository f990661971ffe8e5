import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/**
 * Tells a carousel when its lower edge has scrolled into view. Pass `onLayout` to a view that reaches from the top of
 * the page to this edge, because the view's height is used as the edge's position. The carousel's own `onLayout` won't
 * do: browsers don't call it if only the position changes.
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
