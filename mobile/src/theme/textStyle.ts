import type { TextStyle } from 'react-native';
import type { FontTypes } from './fonts/FontTypes';
import { getFont } from './fonts/fontRegistry';

// The pieces that text styles are put together from: `{ ...font('header'), ...size(28, 28), ...upper }`.

export function font(role: `${FontTypes}`, fontWeight?: TextStyle['fontWeight']) {
  const fontFamily = getFont(role);
  return {
    fontFamily,
    ...(fontWeight && { fontWeight }),
    // Unless the style says so too, an iPhone takes the family's upright face.
    ...(fontFamily.endsWith('Italic') && ({ fontStyle: 'italic' } as const)),
  };
}

export const size = (fontSize: number, lineHeight?: number) => ({ fontSize, ...(lineHeight && { lineHeight }) });

export const upper = { textTransform: 'uppercase' } as const;
/** For the kit's texts. In one of React Native's own, an iPhone would write "Bbq" for "BBQ". */
export const capitalized = { textTransform: 'capitalize' } as const;
export const asWritten = { textTransform: 'none' } as const;
export const underlined = { textDecorationLine: 'underline' } as const;
export const centred = { textAlign: 'center' } as const;
