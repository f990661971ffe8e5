import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/**
 * Returns a carousel's ref and two handlers for the page. The handlers tell the carousel when its lower edge becomes
 * visible.
 */
export function useCarouselVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /**
   * Attach `onLayout` to a view from the page's top to the carousel's end. The view's height is the position of that
   * end.
   */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // Don't measure the carousel itself, because browsers don't call `onLayout` if only its position changes.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
