import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { font, size } from '../textStyle';

export const addresses = StyleSheet.create({
  primaryAddress: { ...font('hint', '700'), ...size(14, 18), color: colors.black },
  secondaryAddress: { ...font('paragraph', '500'), color: colors.gray6 },
});
