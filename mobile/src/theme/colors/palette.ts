import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosPalette } from './mervos';
import { nobixPalette } from './nobix';
import { zaqPalette } from './zaq';

type SomeBrand = typeof mervosPalette | typeof zaqPalette | typeof nobixPalette;
type AllBrands = typeof mervosPalette & typeof zaqPalette & typeof nobixPalette;

/** The type of `palette`: shades by group, such as `primary.main`. Shades that only some brands have are optional. */
type BrandPalette = { [Group in keyof SomeBrand]: SomeBrand[Group] & Partial<AllBrands[Group]> };

/**
 * The brand's colors by group and shade, for the ui-kit and the app's own styles. Don't replace `colors.black` from
 * `colors.ts` with `palette.common.black`, because the two colors can differ.
 */
export const palette = byBrand<BrandPalette>(
  { [BRAND_IDS.ZAQ]: zaqPalette, [BRAND_IDS.Nobix]: nobixPalette },
  mervosPalette,
);

/** The color of emphasised words on white. ZAQ uses a brown, because its yellow can't be read there. */
export const accentTextColor = byBrand({ [BRAND_IDS.ZAQ]: zaqPalette.secondary.brown }, palette.primary.main);
