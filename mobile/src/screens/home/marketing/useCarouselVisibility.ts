import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent } from 'react-native';
import type { MarketingCarouselHandle } from './MarketingCarousel';

/** Tells a carousel when its lower edge becomes visible. The page must call both returned handlers. */
export function useCarouselVisibility() {
  const carousel = useRef<MarketingCarouselHandle>(null);
  const lowerEdge = useRef(0);

  /** Attach `onLayout` to a view that reaches from the page's top to the carousel's lower edge. */
  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    // Don't use the carousel's own `onLayout`. Browsers don't call it when other content pushes the carousel down.
    lowerEdge.current = nativeEvent.layout.height;
  }

  function onPageScroll({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
    if (contentOffset.y + layoutMeasurement.height >= lowerEdge.current) carousel.current?.handleScrolledIntoView();
  }

  return [carousel, onLayout, onPageScroll] as const;
}
