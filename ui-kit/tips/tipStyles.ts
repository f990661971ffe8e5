import { defineStyles } from '../theme/useThemed';

// The parts of the tip selector that a theme can style. They have no default styles.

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
