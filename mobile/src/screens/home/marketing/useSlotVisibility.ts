import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/** Tells a carousel when its lower edge has scrolled into view. */
export function useSlotVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /**
   * Saves how far down the page the carousel ends. The measured view must start at the page's top and end with the
   * carousel.
   */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // Use this view's height instead of the carousel's position, because browsers don't call `onLayout` if only a
    // position changes.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
