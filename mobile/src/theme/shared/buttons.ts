import type { ButtonThemeEntry, ButtonVariant, ThemeStyle } from '@corvane/ui-kit';
import { centredContent } from './boxes';

/** A brand's theme for buttons, by variant. For example, `Primary` is the look of `PrimaryButton`. */
export type ButtonEntries = Partial<Record<ButtonVariant, ButtonThemeEntry>>;

/** The container style of `BaseLegacy`, the default variant of `FlatButton`. */
export const commonBaseLegacyButtonStyles: ThemeStyle = { height: 44, ...centredContent };

/** Returns the theme of a button with a colored background. While the button is disabled, its background is grey. */
export const filledButton = (backgroundColor: string, box: ThemeStyle, text: ThemeStyle): ButtonThemeEntry => ({
  containerStyle: { ...box, backgroundColor },
  containerDisabledStyle: { backgroundColor: 'grey.4' },
  textStyle: text,
});

/** Returns the theme of a white button. Its border and text have the same color, and turn grey when it is disabled. */
export const outlinedButton = (color: string, box: ThemeStyle, text: ThemeStyle): ButtonThemeEntry => ({
  containerStyle: { ...box, backgroundColor: 'common.white', borderStyle: 'solid', borderWidth: 4, borderColor: color },
  containerDisabledStyle: { borderColor: 'grey.4' },
  textStyle: { ...text, color },
  textDisabledStyle: { color: 'grey.4' },
});

/** Returns the theme of a button that looks like a link. */
export const linkButton = (text: ThemeStyle): ButtonThemeEntry => ({
  textStyle: { color: 'common.black', textDecorationLine: 'underline', ...text },
});

/** Returns the container style of `FilledButton` and `OutlinedButton`: a box with a border and a shadow. */
export const raisedBox = (borderColor: string, backgroundColor: string): ThemeStyle => ({
  height: 44,
  paddingHorizontal: 12,
  ...centredContent,
  borderWidth: 4,
  borderColor,
  backgroundColor,
  shadow: 'basicShadow',
});
