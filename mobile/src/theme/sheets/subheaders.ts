import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';
import { font, size } from '../textStyle';

export const subheaders = StyleSheet.create({
  cardSubheader: { ...font('paragraph', 'normal'), ...size(12, 18) },
  cardSubheaderBold: { ...font('paragraph', 'bold'), ...size(12, 18) },
  cardSubheaderBold2: { ...font('paragraph', 'bold'), ...size(12, 18) },
  section: { ...font('header'), ...size(16, 18) },
  sectionMervos: { ...font('header'), ...size(16, 18) },
  modificationSection: font('header'),
  modificationSectionMervos: { ...font('subheader'), ...size(20, 20) },
  cardSubheaderInfo: { ...font('paragraph'), fontSize: 16 },
  subheaderPrimary: { ...font('subheader'), ...brandedCommonStyle.subheaderPrimary },
  subheaderPrimaryMervos: { ...font('subheader'), ...brandedCommonStyle.subheaderPrimary },
});
