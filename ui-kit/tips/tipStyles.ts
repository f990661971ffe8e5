/*
 * Names the style parts that a theme or caller can fill in for the preset cell, the custom cell
 * and the row around them.
 */
import { defineStyles } from '../theme/useThemed';

// These parts have no default styles.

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

/**
 * `activeTipBackground` is in both spread sets and becomes a single part here, so one setting on
 * the row colors a selected preset and a selected custom cell.
 */
export const tipRowStyles = defineStyles({
  tipsContainer: {},
  errorColor: {},
  dividerColor: {},
  errorContainer: {},
  errorText: {},
  ...presetTipStyles,
  ...customTipStyles,
});
