/** Mervos's basic colors by name. `mervosPalette`, the colors of the ui-kit, is built from them. */
export const mervosBrandColors = {
  white: '#FFFFFF',
  informational: '#E46900',
  errorSecondary: '#C31B24',
  saveDisabledButton: '#818181',
  bannerBackground: '#B0082B',
  cardContainerBorder: '#BABABA',
  grey1: '#FAFBF8',
  grey2: '#ECECEC',
  grey3: '#E0E0E0',
  grey4: '#CCCCCC',
  grey5: '#999999',
  grey6: '#737373',
  grey8: '#424242',
  grey9: '#818181',
  grey10: '#E6E6E6',
  grey11: '#F8F8F8',
  black: '#000000',
  redDark: '#691C33',
  passionRed: '#DC0032',
  mediumRed: '#981B32',
  black1: '#382E2C',
  olbBrick: '#981B32',
};

/** Mervos's colors for the ui-kit, by group and shade. */
export const mervosPalette = {
  common: {
    black: mervosBrandColors.black,
    white: mervosBrandColors.white,
    accent: mervosBrandColors.olbBrick,
    bannerBackground: mervosBrandColors.bannerBackground,
  },
  primary: {
    main: mervosBrandColors.mediumRed,
    dark: mervosBrandColors.redDark,
    light: mervosBrandColors.passionRed,
  },
  secondary: {
    informational: mervosBrandColors.informational,
  },
  error: {
    main: mervosBrandColors.passionRed,
    secondary: mervosBrandColors.errorSecondary,
  },
  grey: {
    1: mervosBrandColors.grey1,
    2: mervosBrandColors.grey2,
    3: mervosBrandColors.grey3,
    4: mervosBrandColors.grey4,
    5: mervosBrandColors.grey5,
    6: mervosBrandColors.grey6,
    8: mervosBrandColors.grey8,
    9: mervosBrandColors.grey9,
    10: mervosBrandColors.grey10,
    11: mervosBrandColors.grey11,
  },
};

/**
 * Mervos's colors for the app's own components. The ui-kit's colors are in `mervosPalette`, but its theme also uses
 * `mervosColors`.
 */
export const mervosColors = {
  primary: '#DC0032',
  primaryVariant: '#AC1319',
  lightgray: '#F5F5F4',
  gray1: '#FAFBF8',
  gray2: '#ECECEC',
  gray3: '#E0E0E0',
  gray4: '#CCCCCC',
  gray5: '#999999',
  gray6: '#737373',
  darkGray: '#474646',
  black: '#2A221C',
  white: '#FFFFFF',
  whiteOpacity: '#FFFFFF50',
  accent: '#981B32',
  filledBtnText: '#FFFFFF',
  filledBtnDisabledText: '#FFFFFF',
  outlinedBtn: '#DC0032',
  outlinedBtnDisabledText: '#CCCCCC',
  outlinedBtnDisabledBackground: '#FFFFFF',
  errorRed: '#DC0032',
  success: '#DC0032',
  bannerBackgroundColor: '#B0082B',
  gray7: '#bababa',
  informational: '#E46900',
  errorSecondary: '#C31B24',
};
