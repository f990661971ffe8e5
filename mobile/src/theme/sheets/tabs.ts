import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';
import { font, size } from '../textStyle';

export const tabs = StyleSheet.create({
  tabName: { ...font('button', '700'), ...size(18, 18), color: colors.gray4 },
});
