import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/**
 * Tells a carousel when the customer has scrolled to its lower edge. Returns the carousel's `ref`, and handlers for
 * layout and scrolling.
 */
export function useCarouselVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /**
   * Pass this as `onLayout` to a view that contains everything from the page's top down to the carousel. The view's
   * height then tells where the carousel ends.
   */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // Don't use the carousel's own `onLayout`. Browsers don't call it when other content pushes the carousel down.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
