import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/** Tells a carousel when its lower edge has scrolled into view. */
export function useCarouselVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /**
   * Saves the position of the carousel's lower edge. Pass `onLayout` to a view that starts at the page's top and ends
   * with the carousel.
   */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // This height is the lower edge's position. Don't measure the carousel itself, because browsers don't call
    // `onLayout` if only a position changes.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
