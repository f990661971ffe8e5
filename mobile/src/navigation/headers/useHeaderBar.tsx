import {
  HeaderStyleInterpolators,
  type StackHeaderStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { AccessibleHeaderTitle } from './AccessibleHeaderTitle';
import { centralTitleStyles } from './headerStyles';
import { renderHeader } from './renderHeader';
import { useCorvaneHeaderHeight } from './useCorvaneHeaderHeight';

/** For `headerStyleInterpolator`, the header's animation when the screen changes. */
export const fadeLeftButtonOnly: StackHeaderStyleInterpolator = (transition) => ({
  leftButtonStyle: HeaderStyleInterpolators.forFade(transition).leftButtonStyle,
});

/** All headers share these options. */
export function useHeaderBar(backgroundColor: string | undefined, tintColor: string | undefined) {
  const height = useCorvaneHeaderHeight();

  return {
    header: renderHeader,
    // Don't set `height`, because the navigator would apply it to the bar and the banners below together.
    headerStyle: { backgroundColor, minHeight: height, maxHeight: height },
    headerShadowVisible: false,
    headerTintColor: tintColor,
    headerTitle: (title) => <AccessibleHeaderTitle {...title} />,
    headerTitleAlign: 'center',
    headerTitleContainerStyle: { alignItems: 'center', marginHorizontal: 0, ...centralTitleStyles },
    headerLeftContainerStyle: { paddingLeft: 20 },
    headerBackButtonDisplayMode: 'minimal',
  } satisfies StackNavigationOptions;
}
