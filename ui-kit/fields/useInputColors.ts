import type { ColorToken } from '../theme/ThemeObject';
import { useColor } from '../theme/themeHooks';

/** The colors of a field that a caller can override. */
export interface InputColors {
  placeholder?: ColorToken;
  error?: ColorToken;
  disabledBorderColor?: ColorToken;
  disabledBackgroundColor?: ColorToken;
  disabledColor?: ColorToken;
}

/** Converts theme tokens, such as "primary.main", to CSS colors. A missing color stays `undefined`. */
export function useInputColors(colors?: InputColors): InputColors {
  return {
    placeholder: useColor(colors?.placeholder, true),
    error: useColor(colors?.error, true),
    disabledBorderColor: useColor(colors?.disabledBorderColor, true),
    disabledBackgroundColor: useColor(colors?.disabledBackgroundColor, true),
    disabledColor: useColor(colors?.disabledColor, true),
  };
}
