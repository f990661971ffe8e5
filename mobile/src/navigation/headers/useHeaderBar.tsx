import {
  HeaderStyleInterpolators,
  type StackHeaderStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { AccessibleHeaderTitle } from './AccessibleHeaderTitle';
import { centralTitleStyles } from './headerStyles';
import { renderHeader } from './renderHeader';
import { useCorvaneHeaderHeight } from './useCorvaneHeaderHeight';

/** The header's animation when the screen changes (`headerStyleInterpolator`): only the left button fades. */
export const fadeLeftButtonOnly: StackHeaderStyleInterpolator = (transition) => ({
  leftButtonStyle: HeaderStyleInterpolators.forFade(transition).leftButtonStyle,
});

/** Returns the options that all headers share: a flat bar with a centered title. */
export function useHeaderBar(backgroundColor: string | undefined, tintColor: string | undefined) {
  const height = useCorvaneHeaderHeight();

  return {
    header: renderHeader,
    // Don't set `height`, because the navigator would use this value for the whole header. The header also contains
    // banners below the bar.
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
