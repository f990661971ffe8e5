import type { TextStyle } from 'react-native';
import type { FontTypes } from './fonts/FontTypes';
import { getFont } from './fonts/fontRegistry';

// The pieces that text styles are put together from: `{ ...font('header'), ...size(28, 28), ...upper }`.

export const font = (role: `${FontTypes}`, fontWeight?: TextStyle['fontWeight']) => ({
  fontFamily: getFont(role),
  ...(fontWeight && { fontWeight }),
});

export const size = (fontSize: number, lineHeight?: number) => ({ fontSize, ...(lineHeight && { lineHeight }) });

export const upper = { textTransform: 'uppercase' } as const;
export const capitalized = { textTransform: 'capitalize' } as const;
export const asWritten = { textTransform: 'none' } as const;
export const underlined = { textDecorationLine: 'underline' } as const;
export const centred = { textAlign: 'center' } as const;
