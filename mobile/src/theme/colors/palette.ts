import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosPalette } from './mervos';
import { nobixPalette } from './nobix';
import { zaqPalette } from './zaq';

type SomeBrand = typeof mervosPalette | typeof zaqPalette | typeof nobixPalette;
type AllBrands = typeof mervosPalette & typeof zaqPalette & typeof nobixPalette;

/** The shades that every brand has, and the others as optional. */
type BrandPalette = { [Group in keyof SomeBrand]: SomeBrand[Group] & Partial<AllBrands[Group]> };

/** The palette of `uiTheme`, for style sheets: it is typed, and loads none of the theme's components. */
export const palette = byBrand<BrandPalette>(
  { [BRAND_IDS.ZAQ]: zaqPalette, [BRAND_IDS.Nobix]: nobixPalette },
  mervosPalette,
);

/** For words that stand out on white, where ZAQ's yellow cannot be read. */
export const accentTextColor = byBrand({ [BRAND_IDS.ZAQ]: zaqPalette.secondary.brown }, palette.primary.main);
