import { StyleSheet } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { SCREEN_HORIZONTAL_PADDING } from '../../config/constants/layout';

import { palette } from '../../theme/colors/palette';

const spaceAroundSections = byBrand({ [BRAND_IDS.Nobix]: 24 }, 20);

export const checkoutStyles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: spaceAroundSections },
  notice: { alignItems: 'center', gap: 6, marginTop: 8, padding: 12, backgroundColor: palette.grey[11] },
  divider: { marginHorizontal: byBrand({ [BRAND_IDS.Nobix]: 0 }, SCREEN_HORIZONTAL_PADDING) },
});
