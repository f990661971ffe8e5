import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';
import { colors } from '../colors/colors';
import { font, size, upper } from '../textStyle';

// Nothing in the app uses these names. They are kept as public exports of `theme/index.ts`.

export const addresses = StyleSheet.create({
  primaryAddress: { ...font('hint', '700'), ...size(14, 18), color: colors.black },
  secondaryAddress: { ...font('paragraph', '500'), color: colors.gray6 },
});

export const buttons = StyleSheet.create({
  regularButton: brandedCommonStyle.regularButton,
  regularButtonBase: { ...brandedCommonStyle.regularButtonBase },
});

export const hints = StyleSheet.create({
  secondaryHintZaq: { ...font('paragraph', '500'), ...size(12, 16) },
  hintNobix: { ...font('hint'), ...size(12, 16) },
});

export const labels = StyleSheet.create({
  fieldLabel: { ...font('paragraph', '400'), ...size(12, 12), ...upper, color: colors.gray6 },
  cardLabel: { ...font('button', 'bold'), ...size(14, 14), ...upper, color: colors.white },
  buttonLabel: { ...font('paragraph', '600'), ...size(10, 12) },
});

export const overlays = StyleSheet.create({
  basic: { position: 'absolute', zIndex: 1, height: '100%', width: '100%' },
});

export const tabs = StyleSheet.create({
  tabName: { ...font('button', '700'), ...size(18, 18), color: colors.gray4 },
});
