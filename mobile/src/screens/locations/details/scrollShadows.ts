import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewStyle } from 'react-native';
import { SCROLL_EVENT_THROTTLE } from '../../../config/constants/layout';
import { shadows } from '../../../theme/shadows';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

function useIsScrolled() {
  const [isScrolled, setIsScrolled] = useState(false);
  function onScroll({ nativeEvent: { contentOffset } }: ScrollEvent) {
    // While the content bounces at the top, iOS reports negative offsets, which must not change the shadow.
    if (contentOffset.y >= 0) setIsScrolled(contentOffset.y > 0);
  }
  return { isScrolled, onScroll };
}

/** Add `shadowStyle` to a view above the scroll view, such as a header. @public */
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

/** Pass the returned props to the scroll view. */
export function useNavigationShadow({ enabled }: { enabled?: boolean }) {
  const navigation = useNavigation();
  const { isScrolled, onScroll } = useIsScrolled();

  useEffect(() => {
    if (enabled) navigation.setOptions({ headerShadowVisible: isScrolled });
  }, [enabled, isScrolled, navigation]);

  return enabled ? { onScroll, scrollEventThrottle: SCROLL_EVENT_THROTTLE } : {};
}
