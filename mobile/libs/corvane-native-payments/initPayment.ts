import { os } from '@corvane/platform';
import { configuration, type WalletPaymentConfig } from './configuration';
import { isGooglePayReady } from './googlePay';
import { googlePayStatus } from './googlePayStatus';

export function initPayment(options: Partial<WalletPaymentConfig>): void {
  configuration.set(options);
  // If Google Pay can't tell whether this phone can pay, its button isn't shown.
  if (os === 'android') isGooglePayReady().catch(() => googlePayStatus.set(false));
}
