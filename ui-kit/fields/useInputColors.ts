import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';

/** `PickupDate` only uses `error`, and `Dropdown` ignores `placeholder`. */
export interface InputColors {
  placeholder?: ColorToken;
  error?: ColorToken;
  disabledBorderColor?: ColorToken;
  disabledBackgroundColor?: ColorToken;
  disabledColor?: ColorToken;
}

/** Converts theme tokens to CSS colors. */
export function useInputColors(colors?: InputColors): InputColors {
  return {
    placeholder: useColor(colors?.placeholder, true),
    error: useColor(colors?.error, true),
    disabledBorderColor: useColor(colors?.disabledBorderColor, true),
    disabledBackgroundColor: useColor(colors?.disabledBackgroundColor, true),
    disabledColor: useColor(colors?.disabledColor, true),
  };
}
