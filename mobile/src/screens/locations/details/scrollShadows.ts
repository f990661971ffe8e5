import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';
import { SCROLL_EVENT_THROTTLE } from '../../../config/constants/layout';
import { shadows } from '../../../theme/shadows';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A bounce past the top counts as scrolled until the content has come to rest. */
function useIsScrolled() {
  const [isScrolled, setIsScrolled] = useState(false);
  function onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    if (contentOffset.y >= 0) setIsScrolled(contentOffset.y > 0);
  }
  return { isScrolled, onScroll };
}

/** A style that gives a header a shadow once the content under it has scrolled. @public */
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

/** Properties for the screen's scroll view, with which the navigation header shows its shadow only over scrolled content. */
export function useNavigationShadow({ enabled }: { enabled?: boolean }) {
  const navigation = useNavigation();
  const { isScrolled, onScroll } = useIsScrolled();

  useEffect(() => {
    if (enabled) navigation.setOptions({ headerShadowVisible: isScrolled });
  }, [enabled, isScrolled, navigation]);

  return enabled ? { onScroll, scrollEventThrottle: SCROLL_EVENT_THROTTLE } : {};
}
