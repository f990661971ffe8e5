/*
 * Defines how each button variant looks for Mervos. Most variants pass a color, a box and a text
 * style to the shared helpers for filled, outlined and link buttons, while the variants with
 * `baseStyles` spell out their container and text. Colors such as `primary.light` are a group and
 * a shade of the palette, here #DC0032. The fragments below are shared, so a change to one reaches
 * several variants.
 */
import type { ThemeStyle } from '@corvane/ui-kit';
import { shadows } from '../shadows';
import { centredContent } from '../shared/boxes';
import {
  type ButtonEntries,
  commonBaseLegacyButtonStyles,
  filledButton,
  linkButton,
  outlinedButton,
  raisedBox,
} from '../shared/buttons';
import { capitalized, centred, size, underlined, upper } from '../textStyle';

/** The default variant of `FlatButton`. */
export const baseLegacyButtonTextStyle: ThemeStyle = { font: 'primary.main', fontSize: 22, ...upper };

const box: ThemeStyle = { height: 50, paddingHorizontal: 16, ...shadows.basicShadow };
/**
 * Variants override this by spreading it first: `SecondaryLink` sets `fontSize: 11` after it, so
 * 11 replaces 16. In the opposite order, 16 would win.
 */
const text: ThemeStyle = { font: 'primary.bold', fontSize: 16 };
const whiteText: ThemeStyle = { ...text, color: 'common.white' };
/**
 * Has no color on purpose of reuse: `FilledButton` adds white and `OutlinedButton` adds
 * `primary.light`. The line height equals the font size of 16 from `text`, so change both
 * together.
 */
const raisedText: ThemeStyle = { ...text, lineHeight: 16, letterSpacing: 1, ...upper };

/** `Primary` is the look of `PrimaryButton`. */
export const mervosButtons: ButtonEntries = {
  Base: { containerStyle: centredContent, textStyle: upper },
  Primary: filledButton('primary.light', box, whiteText),
  PrimaryBlack: filledButton('common.black', box, whiteText),
  Secondary: outlinedButton('primary.light', box, text),
  SecondaryBlack: outlinedButton('common.black', box, text),
  PrimarySmall: filledButton('primary.light', box, { ...whiteText, ...size(12, 12) }),
  SecondarySmall: outlinedButton('primary.light', box, { ...text, ...size(12, 12) }),
  Large: filledButton('primary.light', box, { ...whiteText, ...size(22, 22) }),
  PrimaryLink: linkButton({ ...text, ...upper }),
  SecondaryLink: linkButton({ ...text, fontSize: 11, ...upper }),
  LocationTitleLink: linkButton({ ...text, fontSize: 20, ...upper }),
  UtilityLink: linkButton({ ...text, fontSize: 14, ...capitalized, color: 'grey.6' }),
  HintLink: linkButton({ font: 'primary.main', ...size(12, 16) }),
  FilledButton: {
    baseStyles: {
      container: raisedBox('primary.light', 'primary.light'),
      containerDisabled: raisedBox('grey.4', 'grey.4'),
      text: { ...raisedText, color: 'common.white' },
    },
  },
  OutlinedButton: {
    baseStyles: {
      container: raisedBox('primary.light', 'common.white'),
      containerDisabled: raisedBox('grey.4', 'common.white'),
      text: { ...raisedText, color: 'primary.light' },
      textDisabled: { color: 'grey.4' },
    },
  },
  UnderlinedButton: {
    baseStyles: {
      container: { height: 44, ...centredContent },
      text: { font: 'primary.bold', ...size(11, 11), ...upper, ...underlined, ...centred },
    },
  },
  BaseLegacy: { containerStyle: commonBaseLegacyButtonStyles, textStyle: baseLegacyButtonTextStyle },
};
