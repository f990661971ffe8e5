import { os } from '@corvane/platform';
import type { TextStyle } from 'react-native';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';

/** Mervos has a typeface of its own for the headings of home. */
export const homeHeadingFont = byBrand<TextStyle>(
  { [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Regular', ...(os === 'ios' && { fontWeight: 'bold' }) } },
  {},
);
