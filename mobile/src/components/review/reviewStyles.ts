import { StyleSheet, type TextStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { colors } from '../../theme/colors/colors';
import { palette } from '../../theme/colors/palette';
import { font, size } from '../../theme/textStyle';

export const savingColor = byBrand({ [BRAND_IDS.Nobix]: palette.primary.main }, colors.success);

const text = byBrand<TextStyle>(
  { [BRAND_IDS.Nobix]: { ...size(14, 20), color: palette.common.black } },
  { ...size(16, 24), color: colors.black },
);

export const reviewStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  picture: { width: 56, height: 56 },
  text: { ...font('paragraph'), ...text },
  saving: { ...font('link'), color: savingColor },
  total: { ...font('link'), fontSize: byBrand({ [BRAND_IDS.Nobix]: 16 }, 18) },
});
