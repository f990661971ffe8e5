import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';
import { colors } from '../colors/colors';
import { font } from '../textStyle';
import { descriptions } from './descriptions';

/** The app only uses `placeholder`. */
export const inputs = StyleSheet.create({
  baseInput: { borderWidth: 1, padding: 8, marginBottom: 23, ...brandedCommonStyle.baseInput },
  baseInputMervos: { borderWidth: 1, padding: 10, marginBottom: 23, ...font('paragraph'), fontSize: 16 },
  placeholder: { color: colors.gray6, ...descriptions.regularDescription },
  placeholderMervos: { color: colors.gray6, ...descriptions.regularDescriptionMervos },
});
