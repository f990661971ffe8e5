import { HeaderButtonLeft } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { headers } from '../../theme/sheets/headers';
import { BrandLogo } from './BrandLogo';
import { fadeLeftButtonOnly, useHeaderBar } from './useHeaderBar';

/** Unused. */
export function useCorvaneCheckoutHeader({ colors }: { colors: { header: string; white: string } }) {
  return {
    ...useHeaderBar(colors.header, colors.white),
    headerTitleStyle: { ...headers.cardHeader, lineHeight: 30 },
    headerStyleInterpolator: fadeLeftButtonOnly,
    headerLeft: ({ canGoBack, onPress, tintColor }) =>
      canGoBack ? (
        <HeaderButtonLeft onPress={onPress} iconColor={tintColor} />
      ) : (
        <BrandLogo fill={tintColor} testID="Brand Logo" />
      ),
  } satisfies StackNavigationOptions;
}
