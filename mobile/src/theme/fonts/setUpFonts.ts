/*
 * Chooses the brand's faces for `getFont`, gives the ui-kit the icon font's definition and then
 * starts loading the font files.
 */
import { initWithFontConfig } from '@corvane/ui-kit';
import iconFontDefinition from '../../assets/icons/iconFontDefinition.json';
import { configureFonts } from './fontRegistry';
import { brandFonts } from './fontSets';
import { loadFonts } from './loadFonts';

/** Call this once, before the app renders. */
export function setUpFonts(): void {
  configureFonts(brandFonts);
  initWithFontConfig(iconFontDefinition);
  loadFonts();
}
