import type { FontSet, FontTypes } from './FontTypes';
import { brandFonts } from './fontSets';

// Tests use this default, because they load style sheets without calling `configureFonts`.
let fontSet: FontSet = brandFonts;

export function configureFonts(fonts: FontSet): void {
  fontSet = fonts;
}

/** The font face for a role of a text, to use as `fontFamily`. */
export function getFont(role: `${FontTypes}`): string {
  return fontSet[role] ?? fontSet.header;
}
