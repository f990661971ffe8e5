import { defineStyles } from '../theme/useThemed';

// The parts of the tip selector that a theme can style. They have no default styles.

/** The styles of `Tip`, the radio button for a preset tip, such as "$2" or "No tip". */
export const presetTipStyles = defineStyles({
  titleSubtitleContainer: {},
  firstTipContainer: {},
  activeTipBackground: {},
  activeTipText: {},
  titleSubtitleHeaderText: {},
  titleSubtitleSubheaderText: {},
  tipFirstText: {},
});

/** The styles of `TipCustom`, the radio button for a tip whose amount the customer types. */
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

/** The styles of the whole row of tips, and of the tips in it. */
export const tipRowStyles = defineStyles({
  tipsContainer: {},
  errorColor: {},
  dividerColor: {},
  errorContainer: {},
  errorText: {},
  ...presetTipStyles,
  ...customTipStyles,
});
