import type { FontSet, FontTypes } from './FontTypes';
import { brandFonts } from './fontSets';

// Style sheets ask while their modules load, so there is an answer before the entry has run.
let fontSet: FontSet = brandFonts;

export function configureFonts(fonts: FontSet): void {
  fontSet = fonts;
}

/** The face of a role, to be used as `fontFamily`. */
export function getFont(role: `${FontTypes}`): string {
  return fontSet[role] ?? fontSet.header;
}
