import { DarkTheme, DefaultTheme } from '@react-navigation/native';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { colors } from './colors/colors';
import { palette } from './colors/palette';
import { zaqColors } from './colors/zaq';

const mervos = {
  header: colors.primary,
  tab: colors.black,
  tint: colors.white,
  activeTint: colors.white,
  icon: colors.gray5,
  subheader: colors.gray6,
  headerBorder: colors.whiteOpacity,
  disabled: colors.gray4,
  picksAccent: colors.primary,
  picksHeader: colors.white,
  stepperButton: colors.accent,
};

const page = { background: colors.white, text: colors.black };

const zaq = {
  ...mervos,
  ...page,
  header: colors.black,
  icon: colors.gray3,
  picksAccent: zaqColors.beige,
  picksHeader: colors.black,
  stepperButton: colors.black,
};

const nobix = {
  ...mervos,
  ...page,
  header: colors.white,
  tab: colors.white,
  tint: palette.common.black,
  activeTint: colors.primary,
  icon: palette.common.black,
  headerBorder: colors.gray1,
  picksAccent: colors.white,
  picksHeader: palette.common.black,
  stepperButton: colors.black,
};

const light = byBrand({ [BRAND_IDS.ZAQ]: zaq, [BRAND_IDS.Nobix]: nobix }, { ...mervos, ...page });

const dark = byBrand(
  {
    [BRAND_IDS.ZAQ]: { ...zaq, stepperButton: colors.white },
    [BRAND_IDS.Nobix]: { ...nobix, header: colors.black, tint: colors.primary, headerBorder: colors.whiteOpacity },
  },
  mervos,
);

/** For React Navigation and many screens. The app always uses `light`. */
export const theme = {
  light: { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...colors, ...light } },
  dark: { ...DarkTheme, colors: { ...DarkTheme.colors, ...colors, ...dark } },
};
