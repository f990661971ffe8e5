/*
 * Lists a font face for each role of a text, by brand, and picks the set for the current brand.
 * The names must match both the font files and the PostScript names inside them, which
 * `fonts.test.ts` checks.
 */
import { byBrand } from '../../config/brand';
import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import type { FontSet } from './FontTypes';

/** Also the default for a new brand without fonts of its own. */
export const MervosFonts: FontSet = {
  header: 'MervosSmoked-Bold',
  subheader: 'MervosSmoked-Bold',
  subheaderItalic: 'MervosSmoked-RegularItalic',
  paragraph: 'MervosSmoked-Regular',
  hint: 'MervosSmoked-Regular',
  link: 'MervosSmoked-Bold',
  button: 'MervosSmoked-Bold',
  form: 'MervosSmoked-Regular',
};

/** By the role of a text, such as `button`. */
export const BrandedFonts: Partial<Record<BrandId, FontSet>> = {
  [BRAND_IDS.Mervos]: MervosFonts,
  [BRAND_IDS.ZAQ]: {
    header: 'BarlowSemiCondensed-Black',
    subheader: 'BarlowSemiCondensed-Bold',
    subheaderItalic: 'BarlowSemiCondensed-BlackItalic',
    paragraph: 'Barlow-Medium',
    hint: 'Barlow-Regular',
    link: 'Barlow-Bold',
    button: 'BarlowSemiCondensed-ExtraBold',
    form: 'Barlow-Regular',
  },
  [BRAND_IDS.Nobix]: {
    header: 'TraylaSans2024-ExtraBold',
    subheader: 'TraylaSans2024-Bold',
    subheaderItalic: 'TraylaSans2024-BoldItalic',
    paragraph: 'TraylaSans2024-Regular',
    hint: 'TraylaSans2024-Regular',
    link: 'TraylaSans2024-Bold',
    button: 'TraylaSans2024-ExtraBold',
    form: 'TraylaSans2024-Regular',
  },
};

/**
 * A brand that `BrandedFonts` lacks gets `MervosFonts`. `fontRegistry` starts with this set, and
 * `setUpFonts` passes it to `configureFonts`, so both paths give the same faces.
 */
export const brandFonts = byBrand(BrandedFonts, MervosFonts);
