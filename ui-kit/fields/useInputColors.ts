import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';

/**
 * Colors that replace a field's default colors. `PickupDate` only uses `error`, and `Dropdown` ignores `placeholder`.
 */
export interface InputColors {
  placeholder?: ColorToken;
  error?: ColorToken;
  disabledBorderColor?: ColorToken;
  disabledBackgroundColor?: ColorToken;
  disabledColor?: ColorToken;
}

/** Converts the theme tokens in a field's `colors` prop to CSS colors. A missing color stays `undefined`. */
export function useInputColors(colors?: InputColors): InputColors {
  return {
    placeholder: useColor(colors?.placeholder, true),
    error: useColor(colors?.error, true),
    disabledBorderColor: useColor(colors?.disabledBorderColor, true),
    disabledBackgroundColor: useColor(colors?.disabledBackgroundColor, true),
    disabledColor: useColor(colors?.disabledColor, true),
  };
}
