/*
 * Looks up the theme entry of a button variant and turns it into one flat map of styles. An entry
 * can give its styles as a `baseStyles` map or as single fields such as `containerStyle`. Both
 * forms are resolved separately and then merged into the same four slots.
 */
import { composeStyles } from '../styles/composeStyles';
import type { FlatStyles } from '../styles/Style';
import type { ButtonThemeEntry } from '../theme/ThemeObject';
import { useComponent, useTransformConfigStyle } from '../theme/themeHooks';

export type ButtonVariant =
  | 'Primary'
  | 'PrimaryBlack'
  | 'PrimarySmall'
  | 'Secondary'
  | 'SecondaryBlack'
  | 'SecondarySmall'
  | 'Large'
  | 'PrimaryLink'
  | 'SecondaryLink'
  | 'UtilityLink'
  | 'LocationTitleLink'
  | 'HintLink'
  | 'FilledButton'
  | 'OutlinedButton'
  | 'UnderlinedButton'
  | 'BaseLegacy'
  | 'Base'
  | 'ToTop';

/** The `Disabled` styles are added while the button is disabled. */
export type ButtonSlot = 'container' | 'containerDisabled' | 'text' | 'textDisabled';

function useTransformedConfig(entry: ButtonThemeEntry): FlatStyles<ButtonSlot> {
  const baseStyles = useTransformConfigStyle(entry.baseStyles);
  const singleFields = useTransformConfigStyle({
    container: entry.containerStyle,
    containerDisabled: entry.containerDisabledStyle,
    text: entry.textStyle,
    textDisabled: entry.textDisabledStyle,
  });
  // The single fields come second and win: with a background of `grey.1` in `baseStyles` and
  // `primary.main` in `containerStyle`, the button gets `primary.main`.
  return composeStyles(baseStyles, singleFields);
}

/** Despite its name, returns styles, not props. */
export function useTransformedButtonProps(variant: ButtonVariant): FlatStyles<ButtonSlot> {
  return useTransformedConfig(useComponent<ButtonThemeEntry>(variant));
}
