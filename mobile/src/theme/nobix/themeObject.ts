/*
 * Assembles the theme that the ui-kit reads for Nobix from the brand's own parts and the entries
 * shared between brands.
 */
import type { ThemeObject } from '@corvane/ui-kit';
import { palette } from '../colors/palette';
import { DEFAULT_GRADIENT_WRAPPER_COLORS, DEFAULT_OPACITY } from '../constants';
import { commonEntries } from '../shared/commonEntries';
import { nobixButtons } from './buttons';
import { nobixCommerce } from './commerce';
import { nobixControls } from './controls';
import { nobixLayout, toastHooks } from './layout';
import { nobixTips } from './tips';
import { nobixTextVariants, nobixTypography } from './typography';

/**
 * The order of the spreads decides who wins: `commonEntries` beats text variants and buttons,
 * while controls, layout, commerce and tips beat it. A repeated key replaces the whole entry.
 */
export const nobixThemeObject: ThemeObject = {
  palette,
  defaultOpacity: DEFAULT_OPACITY,
  defaultGradientColors: DEFAULT_GRADIENT_WRAPPER_COLORS,
  typography: nobixTypography,
  components: {
    ...nobixTextVariants,
    ...nobixButtons,
    ...commonEntries,
    ...nobixControls,
    ...nobixLayout,
    ...nobixCommerce,
    ...nobixTips,
  },
  hooks: toastHooks,
};
