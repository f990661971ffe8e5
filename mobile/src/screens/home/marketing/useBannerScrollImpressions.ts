import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { logBannerImpressionEvent } from '../../../analytics/events/banners';
import { BANNER_TYPE } from '../../../analytics/vocabulary/parameterValues';
import type { MarketingTile } from '../../../utils/marketing/MarketingTile';
import { CARD_WIDTH } from './ExploreMoreCard';

/** A tile ("banner") only counts as seen at the carousel's left edge, so the last tiles may never count. */
export function useBannerScrollImpressions(tiles: readonly MarketingTile[], isLoggedIn: boolean, placement: string) {
  // With state instead of refs, scrolling would render the carousel again.
  const hasReportedFirst = useRef(false);
  const furthest = useRef(0);

  const report = (position: number) =>
    logBannerImpressionEvent(tiles[position]?.title, BANNER_TYPE.HERO, isLoggedIn, placement);

  return {
    handleScrolledIntoView() {
      if (!hasReportedFirst.current) report(0);
      hasReportedFirst.current = true;
    },

    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const position = Math.floor(nativeEvent.contentOffset.x / CARD_WIDTH);
      if (position <= furthest.current || position >= tiles.length) return;
      furthest.current = position;
      report(position);
    },
  };
}
