import { Touchable, WalletPayLogo } from '@corvane/ui-kit';
import { useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { byBrand } from '../../src/config/brand';
import { BRAND_IDS } from '../../src/config/brandIds';
import { configuration } from './configuration';
import { getGooglePaymentData } from './googlePay';
import { googlePayStatus } from './googlePayStatus';
import type { PaymentButtonProps } from './PaymentButtonProps';
import { generateGooglePaymentData } from './paymentData';
import { BUTTON_BORDER_RADIUS, BUTTON_BORDER_RADIUS_ZERO, DISABLED_BUTTON_OPACITY } from './walletConstants';

const canPay = () => googlePayStatus.get() && configuration.isValid();

export function GooglePaymentButton(props: PaymentButtonProps) {
  const { style, isDisabled, total, onPaymentStartShouldContinue, onPaymentFinish, onPaymentError } = props;
  const isOffered = useSyncExternalStore(googlePayStatus.subscribe, canPay);

  async function pay() {
    if (!onPaymentStartShouldContinue()) return;
    await onPaymentFinish(generateGooglePaymentData(await getGooglePaymentData(total)));
  }

  if (!isOffered) return null;
  return (
    <Touchable
      accessibilityLabel="Pay with Google Pay"
      disabled={isDisabled}
      onPress={() => pay().catch((error) => onPaymentError?.(error))}
      style={[styles.bar, FILL, style]}
    >
      <Text style={styles.title}>Pay with</Text>
      <WalletPayLogo />
      {isDisabled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </Touchable>
  );
}

/** In high-contrast mode, `public/index.html` finds filled buttons by this inline style, and outlines them. */
const FILL = { backgroundColor: '#000' };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 50,
    overflow: 'hidden',
    borderRadius: byBrand({ [BRAND_IDS.Nobix]: BUTTON_BORDER_RADIUS }, BUTTON_BORDER_RADIUS_ZERO),
  },
  title: { color: '#FFF', fontSize: 20, fontWeight: '400' },
  veil: { backgroundColor: '#FFF', opacity: DISABLED_BUTTON_OPACITY },
});
