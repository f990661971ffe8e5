import { HeaderButtonLeft, useColor } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { headers } from '../../theme/sheets/headers';
import { BrandLogo } from './BrandLogo';
import { brandedHeaderTintColor } from './brandedHeaderConfig';
import { fadeLeftButtonOnly, useHeaderBar } from './useHeaderBar';

/** For a white header with a close button, such as on the "Modify" page. */
export function useCorvaneModifyHeader() {
  return {
    ...useHeaderBar(useColor('common.white'), brandedHeaderTintColor),
    headerTitleStyle: { ...headers.cardHeader, lineHeight: 30 },
    headerStyleInterpolator: fadeLeftButtonOnly,
    headerLeft: ({ canGoBack, onPress, tintColor }) =>
      canGoBack ? (
        <HeaderButtonLeft closeButton onPress={onPress} iconColor={tintColor} />
      ) : (
        <BrandLogo fill={tintColor} testID="Brand Logo" />
      ),
  } satisfies StackNavigationOptions;
}
