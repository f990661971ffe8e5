import type { StoreInfo } from '@corvane/core';
import type { FontToken } from '@corvane/ui-kit';
import type { ViewStyle } from 'react-native';
import { OPTIMIZELY_LOCATION_SELECTION_BAR_STYLE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { OPTIMIZELY_CUSTOM_HEADER_BRANDS } from '../../config/features/analytics';
import { useTimeDependentValue } from '../../hooks/time/useTimeDependentValue';
import { theme } from '../../theme/navigationTheme';
import { isStoreOpen } from '../../utils/hours/isStoreOpen';

/** An experiment can give this look to the main header's title. */
export type CustomTitleStyling = {
  viewStyle: ViewStyle;
  textColor?: string;
  /** The color of the second line, which says that the store is closed. */
  additionalTextColor?: string;
  textFont: FontToken;
  locationTextFont?: FontToken;
};

const { white, black, gray6 } = theme.light.colors;

const mervosFonts = { textFont: 'primary.bold', locationTextFont: 'primary.bold' };
const zaqFonts = { textFont: 'secondary.medium' };

const stylingByVariant = byBrand<Record<string, CustomTitleStyling>>(
  {
    [BRAND_IDS.Mervos]: {
      variant1: { ...mervosFonts, viewStyle: { borderRadius: 0, borderColor: '#BABABA' } },
      variant2: {
        ...mervosFonts,
        viewStyle: { borderRadius: 0, borderColor: '#F3F3F3', backgroundColor: white },
        textColor: black,
        additionalTextColor: gray6,
      },
    },
    [BRAND_IDS.ZAQ]: {
      variant1: { ...zaqFonts, viewStyle: { borderRadius: 0, borderColor: '#BAB1AF' }, additionalTextColor: '#BAB1AF' },
      variant2: {
        ...zaqFonts,
        viewStyle: { borderRadius: 0, borderColor: '#E3E1DB', backgroundColor: white },
        textColor: '#362E2C',
        additionalTextColor: '#5E5856',
      },
    },
  },
  {},
);

export function useOptimizelyCustomHeader(store?: StoreInfo | null) {
  const variant = useOptimizelyDecision(OPTIMIZELY_LOCATION_SELECTION_BAR_STYLE_FLAG);

  return {
    styling: Object.hasOwn(stylingByVariant, variant) ? stylingByVariant[variant] : undefined,
    isCustomHeaderApplicable: isBrandIn(OPTIMIZELY_CUSTOM_HEADER_BRANDS),
    // Also true if no store is chosen. Otherwise, the title would say "closed".
    isStoreOpen: useTimeDependentValue(() => !store || isStoreOpen(store)),
  };
}
