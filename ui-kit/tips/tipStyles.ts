import { defineStyles } from '../theme/useThemed';

// The selector's whole look comes from the theme: these only name its parts.

export const presetTipStyles = defineStyles({
  titleSubtitleContainer: {},
  firstTipContainer: {},
  activeTipBackground: {},
  activeTipText: {},
  titleSubtitleHeaderText: {},
  titleSubtitleSubheaderText: {},
  tipFirstText: {},
});

export const customTipStyles = defineStyles({
  tipCustomContainer: {},
  activeTipBackground: {},
  customTipSelected: {},
  customTip: {},
  button: {},
  selectedButton: {},
  text: {},
  textSmall: {},
  moneyInputContainer: {},
  currencyText: {},
  inputText: {},
});

export const tipRowStyles = defineStyles({
  tipsContainer: {},
  errorColor: {},
  dividerColor: {},
  errorContainer: {},
  errorText: {},
  ...presetTipStyles,
  ...customTipStyles,
});
