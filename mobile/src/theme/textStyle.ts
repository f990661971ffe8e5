import type { TextStyle } from 'react-native';
import type { FontTypes } from './fonts/FontTypes';
import { getFont } from './fonts/fontRegistry';

// The building blocks of text styles: `{ ...font('header'), ...size(28, 28), ...upper }`.

/** Returns the brand's font for a role, such as `header` or `link`. */
export function font(role: `${FontTypes}`, fontWeight?: TextStyle['fontWeight']) {
  const fontFamily = getFont(role);
  return {
    fontFamily,
    ...(fontWeight && { fontWeight }),
    // Without this, iPhones use the upright face of the family.
    ...(fontFamily.endsWith('Italic') && ({ fontStyle: 'italic' } as const)),
  };
}

/** Sets the font size. Without `lineHeight`, the line height stays as it is. */
export const size = (fontSize: number, lineHeight?: number) => ({ fontSize, ...(lineHeight && { lineHeight }) });

/** Shows the text in capital letters. */
export const upper = { textTransform: 'uppercase' } as const;
/**
 * Capitalizes each word. Only use this in the ui-kit's texts: in React Native's own `Text`, iPhones would change "BBQ"
 * to "Bbq".
 */
export const capitalized = { textTransform: 'capitalize' } as const;
/** Keeps the text's own capitals, where another style would change them. */
export const asWritten = { textTransform: 'none' } as const;
export const underlined = { textDecorationLine: 'underline' } as const;
export const centred = { textAlign: 'center' } as const;
