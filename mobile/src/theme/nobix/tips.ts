/*
 * Styles the ui-kit's tip selector for Nobix by laying brand changes over the shared tip styles.
 * `mergeStyles` keeps each shared property that isn't named here, so this holds only the
 * differences.
 */
import { isBrowser, os } from '@corvane/platform';
import type { ThemeComponents } from '@corvane/ui-kit';
import { mergeStyles } from '../shared/mergeStyles';
import { sharedTipStyles } from '../shared/tips';
import { asWritten, size } from '../textStyle';

/**
 * iOS needs other line heights to line up the currency sign and the amount: 25 and 12 there, 16
 * for both elsewhere.
 */
const isIos = os === 'ios';
/**
 * Spread these two before other properties, so that a later `color` replaces the black.
 */
const bold = { font: 'primary.bold', color: 'common.black' };
/**
 * `font` is looked up in the typography and `color` in the palette, so 'primary.main' in
 * `errorText` means two different things.
 */
const medium = { font: 'primary.main', color: 'common.black' };

// With the shared `flex: 1`, all cells would be equally wide, and "$12.75" wouldn't fit.
const cell = (flexGrow: number) => ({ flex: undefined, flexGrow });

/**
 * `cell` sets `flex` to undefined instead of leaving it out, because the merge would otherwise
 * keep the shared value.
 */
export const nobixTips: ThemeComponents = {
  Tips: {
    baseStyles: mergeStyles(sharedTipStyles, {
      dividerColor: { backgroundColor: 'grey.4' },
      errorColor: { borderColor: 'grey.4' },
      errorText: { ...medium, ...size(12, 16), flex: 1, textAlign: 'left', color: 'primary.main' },
      titleSubtitleContainer: { ...cell(1), height: 58, paddingTop: 5, paddingHorizontal: 4, borderColor: 'grey.4' },
      titleSubtitleHeaderText: bold,
      titleSubtitleSubheaderText: { ...medium, color: 'grey.6' },
      firstTipContainer: cell(2),
      tipFirstText: { ...medium, color: 'grey.6' },
      activeTipText: { color: 'common.black' },
      activeTipBackground: { backgroundColor: 'primary.light' },
      tipCustomContainer: { backgroundColor: 'common.white', paddingHorizontal: 15 },
      customTip: { flex: 2, minWidth: 90, paddingTop: 5, paddingHorizontal: 15 },
      customTipSelected: { paddingHorizontal: 15 },
      button: { position: 'absolute', top: 4, right: 0, bottom: 0, left: 0 },
      text: { ...bold, ...size(18, 20), ...asWritten },
      textSmall: medium,
      moneyInputContainer: { height: 24, marginBottom: 10 },
      // In browsers, the ui-kit enlarges the amount's text to 16. The currency sign must have the same size.
      currencyText: {
        ...medium,
        ...size(isBrowser ? 16 : 12, isIos ? 25 : 16),
        paddingTop: isIos ? 1 : 0,
        justifyContent: 'center',
      },
      inputText: { ...medium, ...size(12, isIos ? 12 : 16), height: 24, maxWidth: '80%', padding: 0, marginLeft: 1 },
    }),
  },
};
