import { StyleSheet } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { SCREEN_HORIZONTAL_PADDING } from '../../config/constants/layout';

const spaceAroundSections = byBrand({ [BRAND_IDS.Nobix]: 24 }, 20);

export const checkoutStyles = StyleSheet.create({
  section: { paddingHorizontal: SCREEN_HORIZONTAL_PADDING, paddingVertical: spaceAroundSections },
  divider: { marginHorizontal: byBrand({ [BRAND_IDS.Nobix]: 0 }, SCREEN_HORIZONTAL_PADDING) },
});
