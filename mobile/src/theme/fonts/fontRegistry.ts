import type { FontSet, FontTypes } from './FontTypes';
import { brandFonts } from './fontSets';

// Set an initial value, because tests load style sheets without calling `configureFonts`.
let fontSet: FontSet = brandFonts;

/** Sets the font faces that `getFont` returns. */
export function configureFonts(fonts: FontSet): void {
  fontSet = fonts;
}

/** Returns the font face for a role of a text, such as `button`. Use it as `fontFamily`. */
export function getFont(role: `${FontTypes}`): string {
  return fontSet[role] ?? fontSet.header;
}
