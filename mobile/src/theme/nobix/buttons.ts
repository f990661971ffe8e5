import { os } from '@corvane/platform';
import type { ThemeStyle } from '@corvane/ui-kit';
import { centredContent } from '../shared/boxes';
import {
  type ButtonEntries,
  commonBaseLegacyButtonStyles,
  filledButton,
  linkButton,
  outlinedButton,
  raisedBox,
} from '../shared/buttons';
import { capitalized, centred, size, underlined } from '../textStyle';

export const buttonsDefaultContainer = { height: 50, borderRadius: 24, paddingHorizontal: 5 } satisfies ThemeStyle;

/** The default variant of `FlatButton`. */
export const baseLegacyButtonTextStyle: ThemeStyle = { font: 'primary.extraBold', fontSize: 18, ...capitalized };

const text: ThemeStyle = {
  font: 'primary.extraBold',
  fontSize: 18,
  ...(os === 'ios' && { transform: [{ translateY: 1 }] }),
};
const whiteText: ThemeStyle = { ...text, color: 'common.white' };
const pill = { borderRadius: 36 };

/** `Primary` is the look of `PrimaryButton`. */
export const nobixButtons: ButtonEntries = {
  Base: { containerStyle: centredContent },
  Primary: filledButton('primary.main', buttonsDefaultContainer, whiteText),
  PrimaryBlack: filledButton('common.black', buttonsDefaultContainer, whiteText),
  Secondary: outlinedButton('primary.main', buttonsDefaultContainer, text),
  SecondaryBlack: outlinedButton('common.black', buttonsDefaultContainer, text),
  PrimarySmall: filledButton(
    'primary.main',
    { ...pill, height: 44, paddingHorizontal: 20 },
    { ...whiteText, ...size(16, 16) },
  ),
  SecondarySmall: outlinedButton(
    'primary.main',
    { ...buttonsDefaultContainer, paddingHorizontal: 20 },
    { ...text, ...size(16, 16) },
  ),
  Large: filledButton(
    'primary.main',
    { ...pill, height: 50, paddingHorizontal: 40 },
    { ...whiteText, ...size(24, 24) },
  ),
  PrimaryLink: linkButton({ font: 'primary.bold', fontSize: 18, ...capitalized }),
  SecondaryLink: linkButton({ font: 'primary.bold', fontSize: 14, ...capitalized }),
  LocationTitleLink: linkButton({ ...text, fontSize: 22, ...capitalized }),
  UtilityLink: linkButton({ ...text, fontSize: 12, ...capitalized, color: 'grey.6' }),
  HintLink: linkButton({ font: 'primary.main', ...size(12, 16) }),
  ToTop: {
    containerStyle: {
      position: 'absolute',
      right: 20,
      bottom: 78,
      width: 50,
      height: 50,
      borderRadius: 25,
      ...centredContent,
      backgroundColor: 'common.black',
    },
    textStyle: { display: 'none' },
  },
  FilledButton: {
    baseStyles: {
      container: { ...raisedBox('primary.main', 'primary.main'), ...pill },
      containerDisabled: raisedBox('grey.4', 'grey.4'),
      text: { ...baseLegacyButtonTextStyle, color: 'common.white' },
    },
  },
  OutlinedButton: {
    baseStyles: {
      container: { ...raisedBox('primary.main', 'common.white'), ...pill },
      containerDisabled: raisedBox('grey.4', 'common.white'),
      text: { ...baseLegacyButtonTextStyle, color: 'primary.main' },
      textDisabled: { color: 'grey.4' },
    },
  },
  UnderlinedButton: {
    baseStyles: {
      container: { height: 44, ...centredContent },
      text: { ...baseLegacyButtonTextStyle, fontSize: 14, ...underlined, ...centred, color: 'common.black' },
    },
  },
  BaseLegacy: { containerStyle: { ...commonBaseLegacyButtonStyles, ...pill }, textStyle: baseLegacyButtonTextStyle },
};
