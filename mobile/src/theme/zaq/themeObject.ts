import type { ThemeObject } from '@corvane/ui-kit';
import { palette } from '../colors/palette';
import { DEFAULT_GRADIENT_WRAPPER_COLORS, DEFAULT_OPACITY } from '../constants';
import { commonEntries } from '../shared/commonEntries';
import { zaqButtons } from './buttons';
import { zaqCommerce } from './commerce';
import { zaqControls } from './controls';
import { zaqLayout } from './layout';
import { zaqTips } from './tips';
import { zaqTextVariants, zaqTypography } from './typography';

export const zaqThemeObject: ThemeObject = {
  palette,
  defaultOpacity: DEFAULT_OPACITY,
  defaultGradientColors: DEFAULT_GRADIENT_WRAPPER_COLORS,
  typography: zaqTypography,
  components: {
    ...zaqTextVariants,
    ...zaqButtons,
    ...commonEntries,
    ...zaqControls,
    ...zaqLayout,
    ...zaqCommerce,
    ...zaqTips,
  },
};
