import { getAccessibilityLabel, HeaderButtonLeft } from '@corvane/ui-kit';
import { useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { t } from '../../locales/t';
import { theme } from '../../theme/navigationTheme';
import { AccessibilityRole } from './AccessibilityRole';
import { AppMenuButton } from './AppMenuButton';
import { BrandLogo } from './BrandLogo';
import { HeaderBanners } from './banners/HeaderBanners';
import { brandedHeaderConfig } from './brandedHeaderConfig';
import { LocationTitle } from './LocationTitle';
import { renderHeader } from './renderHeader';
import { fadeLeftButtonOnly, useHeaderBar } from './useHeaderBar';

type Handlers = { onTitlePress: () => void; onHeaderRightPress: () => void };

/** Call this hook in the component that renders the stack, because it reads the stack's route. */
export function useCorvaneHeader({ onTitlePress, onHeaderRightPress }: Handlers) {
  const { name: hostRoute } = useRoute();
  const { header, tint } = theme.light.colors;
  const { headerLeftContainerStyle, headerTitleContainerStyle, headerRightContainerStyle } = brandedHeaderConfig;

  return {
    ...useHeaderBar(header, tint),
    headerMode: 'float',
    headerLeftContainerStyle,
    headerTitleContainerStyle,
    headerRightContainerStyle,
    headerStyleInterpolator: fadeLeftButtonOnly,
    // If this hook read the Redux store, a new address in the title would rerender the whole stack.
    headerTitle: ({ tintColor }) => <LocationTitle tintColor={tintColor} onPress={onTitlePress} />,
    headerLeft: ({ canGoBack, onPress, tintColor }) =>
      canGoBack ? (
        <HeaderButtonLeft
          {...getAccessibilityLabel(t('common.back'), 'Header Button Left', true, AccessibilityRole.button)}
          iconColor={tintColor}
          onPress={onPress}
        />
      ) : (
        <BrandLogo fill={tintColor} testID="Brand Logo" />
      ),
    headerRight: ({ tintColor }) => <AppMenuButton tintColor={tintColor} onPress={onHeaderRightPress} />,
    header: (props) => renderHeader(props, <HeaderBanners hostRoute={hostRoute} onOrderTypePress={onTitlePress} />),
  } satisfies StackNavigationOptions;
}
