import { os } from '@corvane/platform';
import type { TextStyle } from 'react-native';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';

/** The font of the headings on home. Only Mervos has a special font for them. */
export const homeHeadingFont = byBrand<TextStyle>(
  { [BRAND_IDS.Mervos]: { fontFamily: 'MervosSirloin-Regular', ...(os === 'ios' && { fontWeight: 'bold' }) } },
  {},
);
