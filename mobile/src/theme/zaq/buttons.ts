import type { ButtonThemeEntry, ThemeStyle } from '@corvane/ui-kit';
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
export const baseLegacyButtonTextStyle: ThemeStyle = { font: 'primary.extraBold', fontSize: 18, ...upper };

const box = (paddingHorizontal: number): ThemeStyle => ({ height: 50, paddingHorizontal });
const text: ThemeStyle = { color: 'common.black', font: 'primary.extraBold', fontSize: 18 };
const smallText: ThemeStyle = { ...text, ...size(16, 16) };

const solid: typeof filledButton = (...look): ButtonThemeEntry => ({
  ...filledButton(...look),
  textDisabledStyle: { color: 'common.white' },
});

/** `Primary` is the look of `PrimaryButton`. */
export const zaqButtons: ButtonEntries = {
  Base: { containerStyle: centredContent, textStyle: upper },
  Primary: solid('primary.main', box(30), text),
  PrimaryBlack: solid('common.black', box(30), { ...text, color: 'common.white' }),
  Secondary: outlinedButton('common.black', box(19), text),
  SecondaryBlack: outlinedButton('common.black', box(30), text),
  PrimarySmall: solid('primary.main', box(24), smallText),
  SecondarySmall: outlinedButton('common.black', box(24), smallText),
  Large: solid('primary.main', box(40), { ...text, ...size(24, 24) }),
  PrimaryLink: linkButton({ ...text, ...upper }),
  SecondaryLink: linkButton({ ...text, fontSize: 14, ...upper }),
  LocationTitleLink: linkButton({ ...text, fontSize: 22, ...capitalized }),
  UtilityLink: linkButton({ ...text, fontSize: 12, ...capitalized, color: 'grey.6' }),
  HintLink: linkButton({ font: 'secondary.main', ...size(12, 16) }),
  FilledButton: {
    baseStyles: {
      container: raisedBox('primary.main', 'primary.main'),
      containerDisabled: raisedBox('grey.4', 'grey.4'),
      text: { ...text, ...upper },
      textDisabled: { color: 'common.white' },
    },
  },
  OutlinedButton: {
    baseStyles: {
      container: raisedBox('common.black', 'common.white'),
      containerDisabled: raisedBox('grey.4', 'common.white'),
      text: { ...text, ...upper },
      textDisabled: { color: '#CDCDCD' },
    },
  },
  UnderlinedButton: {
    baseStyles: {
      container: { height: 44, ...centredContent },
      text: { font: 'primary.extraBold', fontSize: 14, ...upper, ...underlined, ...centred },
    },
  },
  BaseLegacy: { containerStyle: commonBaseLegacyButtonStyles, textStyle: baseLegacyButtonTextStyle },
};
