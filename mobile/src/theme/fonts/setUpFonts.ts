import { initWithFontConfig } from '@corvane/ui-kit';
import iconFontDefinition from '../../assets/icons/iconFontDefinition.json';
import { configureFonts } from './fontRegistry';
import { brandFonts } from './fontSets';
import { loadFonts } from './loadFonts';

/** Makes the brand's fonts and the icons available. Called once, before anything is drawn. */
export function setUpFonts(): void {
  configureFonts(brandFonts);
  initWithFontConfig(iconFontDefinition);
  loadFonts();
}
