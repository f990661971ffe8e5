import { os } from '@corvane/platform';
import type { TextStyle } from 'react-native';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';

/** For other brands, home's headings keep their default font. */
export const homeHeadingFont = byBrand<TextStyle>(
  { [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Regular', ...(os === 'ios' && { fontWeight: 'bold' }) } },
  {},
);
