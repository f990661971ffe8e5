import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';
import { SCROLL_EVENT_THROTTLE } from '../../../config/constants/layout';
import { shadows } from '../../../theme/shadows';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Returns whether the content is scrolled. While the content bounces at the top, `isScrolled` keeps its value. */
function useIsScrolled() {
  const [isScrolled, setIsScrolled] = useState(false);
  function onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    if (contentOffset.y >= 0) setIsScrolled(contentOffset.y > 0);
  }
  return { isScrolled, onScroll };
}

/** Returns a style with a shadow for a header, once the content below is scrolled. @public */
export function useShadowOnScroll({
  enabled,
  shadow = shadows.primaryShadow,
}: {
  enabled?: boolean;
  shadow?: ViewStyle;
}) {
  const { isScrolled, onScroll } = useIsScrolled();
  const style: ViewStyle = isScrolled ? shadow : shadows.disableShadow;

  return {
    onScroll: (event: ScrollEvent) => {
      if (enabled) onScroll(event);
    },
    shadowStyle: enabled ? style : {},
    scrollEventThrottle: SCROLL_EVENT_THROTTLE,
  };
}

/**
 * Returns props for the screen's scroll view. With them, the navigation header only has a shadow while the content is
 * scrolled.
 */
export function useNavigationShadow({ enabled }: { enabled?: boolean }) {
  const navigation = useNavigation();
  const { isScrolled, onScroll } = useIsScrolled();

  useEffect(() => {
    if (enabled) navigation.setOptions({ headerShadowVisible: isScrolled });
  }, [enabled, isScrolled, navigation]);

  return enabled ? { onScroll, scrollEventThrottle: SCROLL_EVENT_THROTTLE } : {};
}
