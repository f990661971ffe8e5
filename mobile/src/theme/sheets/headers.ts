import { StyleSheet } from 'react-native';
import { brandedCommonStyle } from '../brandedCommonStyle';
import { font, size, upper } from '../textStyle';
import { subheaders } from './subheaders';

export const headers = StyleSheet.create({
  primaryHeader: { fontWeight: 'normal', ...size(32, 33), ...brandedCommonStyle.primaryHeader },
  secondaryHeader: { ...font('header'), ...size(28, 28), ...upper },
  secondaryHeader2: { ...font('header'), ...size(28, 28), ...upper },
  secondarySubHeader: { ...font('subheader'), ...size(28, 28), ...upper },
  cardHeader: brandedCommonStyle.modifyHeader,
  menuHeader: { marginVertical: 14 },
  sectionHeader: { ...upper, ...subheaders.modificationSection },
  sectionHeaderMervos: { ...upper, ...subheaders.modificationSectionMervos },
  primaryHeaderZaq: { ...font('header'), ...size(34, 34), fontStyle: 'normal', ...upper },
  secondaryHeaderZaq: { ...font('header'), ...size(24, 24), fontStyle: 'normal', ...upper },
  cardHeaderZaq: { ...font('header'), ...size(20, 20), fontStyle: 'normal', ...upper },
});
