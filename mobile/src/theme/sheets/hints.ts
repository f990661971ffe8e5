import { StyleSheet } from 'react-native';
import { font, size } from '../textStyle';

export const hints = StyleSheet.create({
  secondaryHintZaq: { ...font('paragraph', '500'), ...size(12, 16) },
  hintNobix: { ...font('hint'), ...size(12, 16) },
});
