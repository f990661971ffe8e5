/*
 * These styles give a bag line its look for the running brand. The values are computed when the
 * module loads, and brands without an entry of their own take the fallback, the second argument of
 * byBrand.
 */
import { ProductTitle, Subheader2, Subheader3 } from '@corvane/ui-kit';
import type { ViewStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';

/** Also used for a reward's title. */
export const BagLineTitleText = byBrand({ [BRAND_IDS.ZAQ]: ProductTitle, [BRAND_IDS.Nobix]: Subheader3 }, Subheader2);

export const greyBorder = {
  borderWidth: 1,
  borderColor: palette.grey[4],
  borderRadius: byBrand({ [BRAND_IDS.Nobix]: 6 }, 0),
};

/**
 * Nobix cards get the grey border and clip their content to its rounded corners. The other brands
 * get a shadow instead.
 */
export const cardStyle: ViewStyle = {
  backgroundColor: palette.common.white,
  ...byBrand<ViewStyle>({ [BRAND_IDS.Nobix]: { ...greyBorder, overflow: 'hidden' } }, shadows.cardShadow),
};

export const cardMargins = { marginHorizontal: 20, marginTop: 16 };
