import { defineStyles } from '../theme/useThemed';

// The styled parts of the tip selector. The theme has their styles.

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
