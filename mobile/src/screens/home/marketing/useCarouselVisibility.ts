import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/** Tells the carousel when the customer has scrolled to its lower edge. */
export function useCarouselVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /** Pass this to a view that contains everything from the page's top down to the carousel. */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // Browsers don't call the carousel's own `onLayout` when other content pushes the carousel down.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
