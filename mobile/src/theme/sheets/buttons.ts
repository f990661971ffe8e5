import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';

export const buttons = StyleSheet.create({
  regularButton: brandedCommonStyle.regularButton,
  regularButtonBase: { ...brandedCommonStyle.regularButtonBase },
});
