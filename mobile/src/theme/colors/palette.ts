import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosPalette } from './mervos';
import { nobixPalette } from './nobix';
import { zaqPalette } from './zaq';

type SomeBrand = typeof mervosPalette | typeof zaqPalette | typeof nobixPalette;
type AllBrands = typeof mervosPalette & typeof zaqPalette & typeof nobixPalette;

/** Shades that only some brands have are optional. */
type BrandPalette = { [Group in keyof SomeBrand]: SomeBrand[Group] & Partial<AllBrands[Group]> };

/**
 * By group and shade, for the ui-kit and the app's own styles. `palette.common.black` can differ from `colors.black`.
 */
export const palette = byBrand<BrandPalette>(
  { [BRAND_IDS.ZAQ]: zaqPalette, [BRAND_IDS.Nobix]: nobixPalette },
  mervosPalette,
);

/** On white, ZAQ's yellow can't be read. */
export const accentTextColor = byBrand({ [BRAND_IDS.ZAQ]: zaqPalette.secondary.brown }, palette.primary.main);
