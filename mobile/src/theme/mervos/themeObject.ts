import type { ThemeObject } from '@corvane/ui-kit';
import { palette } from '../colors/palette';
import { DEFAULT_GRADIENT_WRAPPER_COLORS, DEFAULT_OPACITY } from '../constants';
import { mervosTypographyMapper } from '../fonts/mervosTypographyMapper';
import { commonEntries } from '../shared/commonEntries';
import { mervosButtons } from './buttons';
import { mervosCommerce } from './commerce';
import { mervosControls } from './controls';
import { mervosLayout } from './layout';
import { mervosTextVariants, mervosTypography } from './typography';

export const mervosThemeObject: ThemeObject = {
  palette,
  defaultOpacity: DEFAULT_OPACITY,
  defaultGradientColors: DEFAULT_GRADIENT_WRAPPER_COLORS,
  typography: mervosTypography,
  typographyMappers: mervosTypographyMapper,
  components: {
    ...mervosTextVariants,
    ...mervosButtons,
    ...commonEntries,
    ...mervosControls,
    ...mervosLayout,
    ...mervosCommerce,
  },
};
