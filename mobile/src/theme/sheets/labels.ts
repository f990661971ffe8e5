import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { font, size, upper } from '../textStyle';

export const labels = StyleSheet.create({
  fieldLabel: { ...font('paragraph', '400'), ...size(12, 12), ...upper, color: colors.gray6 },
  cardLabel: { ...font('button', 'bold'), ...size(14, 14), ...upper, color: colors.white },
  buttonLabel: { ...font('paragraph', '600'), ...size(10, 12) },
});
