import type { ButtonThemeEntry, ButtonVariant, ThemeStyle } from '@corvane/ui-kit';
import { centredContent } from './boxes';

/** By variant: `Primary` is the look of `PrimaryButton`. */
export type ButtonEntries = Partial<Record<ButtonVariant, ButtonThemeEntry>>;

/** The default variant of `FlatButton`. */
export const commonBaseLegacyButtonStyles: ThemeStyle = { height: 44, ...centredContent };

/** Grey while the button is disabled. */
export const filledButton = (backgroundColor: string, box: ThemeStyle, text: ThemeStyle): ButtonThemeEntry => ({
  containerStyle: { ...box, backgroundColor },
  containerDisabledStyle: { backgroundColor: 'grey.4' },
  textStyle: text,
});

/** A white button, whose border and text turn grey while it is disabled. */
export const outlinedButton = (color: string, box: ThemeStyle, text: ThemeStyle): ButtonThemeEntry => ({
  containerStyle: { ...box, backgroundColor: 'common.white', borderStyle: 'solid', borderWidth: 4, borderColor: color },
  containerDisabledStyle: { borderColor: 'grey.4' },
  textStyle: { ...text, color },
  textDisabledStyle: { color: 'grey.4' },
});

/** A button that looks like a link. */
export const linkButton = (text: ThemeStyle): ButtonThemeEntry => ({
  textStyle: { color: 'common.black', textDecorationLine: 'underline', ...text },
});

/** The box of `FilledButton` and `OutlinedButton`, with a border and a shadow. */
export const raisedBox = (borderColor: string, backgroundColor: string): ThemeStyle => ({
  height: 44,
  paddingHorizontal: 12,
  ...centredContent,
  borderWidth: 4,
  borderColor,
  backgroundColor,
  shadow: 'basicShadow',
});
