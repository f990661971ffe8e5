import { StyleSheet } from 'react-native';
import { capitalized, font, size, underlined, upper } from '../textStyle';

export const links = StyleSheet.create({
  regularLink: { ...font('link'), ...size(14, 18), ...upper, ...underlined },
  regularLinkMervos: { ...font('link'), ...size(14, 18), ...upper, ...underlined },
  secondaryLink: { ...font('link'), ...size(16, 24), ...underlined, ...upper },
  secondaryLinkMervos: { ...font('paragraph'), ...size(14, 24), ...underlined, ...capitalized, marginBottom: 2 },
  regularLinkZaq: { ...font('link'), ...size(18, 20), ...upper, ...underlined },
  primaryLinkZaq: { ...font('link'), ...size(16, 16) },
  secondaryLinkZaq: { ...font('paragraph'), ...size(12, 16), ...underlined },
  secondaryLinkZaqActive: { ...font('link'), ...size(14, 16), ...underlined, ...upper, fontStyle: 'normal' },
});
