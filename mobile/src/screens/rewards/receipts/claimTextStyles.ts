/*
 * Combines shared theme styles into the centred text styles of the claim screens.
 */
import { StyleSheet } from 'react-native';
import { palette } from '../../../theme/colors/palette';
import { descriptions } from '../../../theme/sheets/descriptions';
import { headers } from '../../../theme/sheets/headers';
import { subheaders } from '../../../theme/sheets/subheaders';
import { centred, upper } from '../../../theme/textStyle';

/**
 * Later entries win, so the centring and the brown colour override whatever the theme sheets set.
 */
export const claimTextStyles = StyleSheet.create({
  subtitle: { ...subheaders.subheaderPrimary, ...centred, ...upper, color: palette.secondary.brown },
  title: { ...headers.primaryHeaderZaq, ...centred },
  description: { ...descriptions.regularDescriptionZaq, ...centred },
});
