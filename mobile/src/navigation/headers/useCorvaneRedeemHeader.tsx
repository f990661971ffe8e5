import { HeaderButtonLeft, useColor } from '@corvane/ui-kit';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { theme } from '../../theme/navigationTheme';
import { headers } from '../../theme/sheets/headers';
import { asWritten, font } from '../../theme/textStyle';
import { useHeaderBar } from './useHeaderBar';

// Must be dark enough for the white title. Nobix's `primary.light` is too pale, and ZAQ has no `primary.light`.
const BACKGROUND = byBrand(
  { [BRAND_IDS.ZAQ]: theme.light.colors.header, [BRAND_IDS.Nobix]: 'secondary.light' },
  'primary.light',
);

/** For a header with a white title, such as "Redeem Deal". */
export function useCorvaneRedeemHeader() {
  return {
    ...useHeaderBar(useColor(BACKGROUND), useColor('common.white')),
    headerTitleStyle: { ...headers.cardHeader, ...font('header'), ...asWritten, lineHeight: 26 },
    headerLeft: ({ onPress, tintColor }) => <HeaderButtonLeft closeButton onPress={onPress} iconColor={tintColor} />,
  } satisfies StackNavigationOptions;
}
