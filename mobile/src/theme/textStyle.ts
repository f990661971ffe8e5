import type { TextStyle } from 'react-native';
import type { FontTypes } from './fonts/FontTypes';
import { getFont } from './fonts/fontRegistry';

// The building blocks of text styles: `{ ...font('header'), ...size(28, 28), ...upper }`.

/** `role` is the role of the text, such as `header` or `link`. */
export function font(role: `${FontTypes}`, fontWeight?: TextStyle['fontWeight']) {
  const fontFamily = getFont(role);
  return {
    fontFamily,
    ...(fontWeight && { fontWeight }),
    // Without this, iPhones don't show the font in italics.
    ...(fontFamily.endsWith('Italic') && ({ fontStyle: 'italic' } as const)),
  };
}

export const size = (fontSize: number, lineHeight?: number) => ({ fontSize, ...(lineHeight && { lineHeight }) });

export const upper = { textTransform: 'uppercase' } as const;
/** Only for the ui-kit's text components: on iPhones, React Native's own `Text` turns "BBQ" into "Bbq". */
export const capitalized = { textTransform: 'capitalize' } as const;
/** Overrides an earlier `upper` or `capitalized`. */
export const asWritten = { textTransform: 'none' } as const;
export const underlined = { textDecorationLine: 'underline' } as const;
/** The lines of a text, not the children of a view. */
export const centred = { textAlign: 'center' } as const;
