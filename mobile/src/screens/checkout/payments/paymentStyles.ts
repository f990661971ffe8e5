/*
 * Holds the styles shared by the payment components, chosen by brand when the module loads. The
 * common theme is the base, and `Nobix` has a variant built from it.
 */
import { StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { palette } from '../../../theme/colors/palette';
import { defaultDeviceWidth, PORTRAIT_WIDTH } from '../../../theme/constants';
import { descriptions } from '../../../theme/sheets/descriptions';
import { centred, font, size } from '../../../theme/textStyle';

/**
 * `textStyle` and `divider` are empty so that components can read the same keys at every brand.
 */
const commonPaymentTheme = {
  button: { height: 50, paddingHorizontal: 15, marginTop: 15 },
  textStyle: {},
  moreButton: { ...font('button'), ...size(17, 18), marginLeft: 5 },
  nativePaymentButton: { marginTop: 20 },
  payInStoreText: { ...descriptions.regularDescriptionZaq, marginTop: 20, marginBottom: 5 },
  title: { ...centred, marginBottom: 15 },
  cardIcon: { width: 35, height: 30 },
  divider: {},
};

/**
 * Spreading is shallow, so `button` and `moreButton` spread their common versions again. The
 * button thus keeps its height of 50 and top margin of 15, while its horizontal padding grows from
 * 15 to 30.
 */
const nobixPaymentTheme = {
  ...commonPaymentTheme,
  button: { ...commonPaymentTheme.button, paddingHorizontal: 30, paddingVertical: 0 },
  textStyle: { fontSize: PORTRAIT_WIDTH < defaultDeviceWidth ? 16 : 18 },
  moreButton: { ...commonPaymentTheme.moreButton, color: palette.secondary.light },
  title: { ...centred, marginBottom: 34 },
  cardIcon: { width: 50, height: 30 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: palette.grey[2] },
};

export const paymentStyles = StyleSheet.create(
  byBrand<typeof commonPaymentTheme>({ [BRAND_IDS.Nobix]: nobixPaymentTheme }, commonPaymentTheme),
);
