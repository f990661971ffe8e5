import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';
import { font, size, underlined } from '../textStyle';

/** For paragraphs that explain something, for example below a title. */
export const descriptions = StyleSheet.create({
  regularDescription: { ...font('paragraph', '400'), ...size(16, 24) },
  regularDescriptionMervos: { ...font('paragraph', '400'), ...size(16, 24) },
  secondaryDescription: { ...font('paragraph', '400'), ...size(14, 18) },
  secondaryDescriptionMervos: { ...font('paragraph', '400'), ...size(14, 18) },
  regularDescriptionZaq: { ...font('paragraph'), fontStyle: 'normal', ...size(16, 20) },
  secondaryDescriptionZaq: { ...font('paragraph'), fontStyle: 'normal', ...size(14, 18) },
  tertiaryDescription: { ...underlined, marginBottom: 4, ...brandedCommonStyle.mainTitle },
  regularDescriptionNobix: { ...font('paragraph'), ...size(16, 20), marginBottom: 24 },
});
