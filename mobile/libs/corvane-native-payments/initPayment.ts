import { os } from '@corvane/platform';
import { configuration, type WalletPaymentConfig } from './configuration';
import { isGooglePayReady } from './googlePay';
import { googlePayStatus } from './googlePayStatus';

export function initPayment(options: Partial<WalletPaymentConfig>): void {
  configuration.set(options);
  // A wallet that cannot answer cannot pay: its button stays away.
  if (os === 'android') isGooglePayReady().catch(() => googlePayStatus.set(false));
}
