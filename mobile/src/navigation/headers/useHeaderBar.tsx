import {
  HeaderStyleInterpolators,
  type StackHeaderStyleInterpolator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { AccessibleHeaderTitle } from './AccessibleHeaderTitle';
import { centralTitleStyles } from './headerStyles';
import { renderHeader } from './renderHeader';
import { useCorvaneHeaderHeight } from './useCorvaneHeaderHeight';

export const fadeLeftButtonOnly: StackHeaderStyleInterpolator = (transition) => ({
  leftButtonStyle: HeaderStyleInterpolators.forFade(transition).leftButtonStyle,
});

/** What every header starts from: a flat bar with its title in the middle. */
export function useHeaderBar(backgroundColor: string | undefined, tintColor: string | undefined) {
  const height = useCorvaneHeaderHeight();

  return {
    header: renderHeader,
    // The navigator would take a `height` for that of the whole header, and forget the banners below the bar.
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
