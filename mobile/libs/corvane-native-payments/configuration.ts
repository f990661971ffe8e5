import { os } from '@corvane/platform';
import { ALLOWED_CARD_NETWORKS } from '../../src/utils/payment/cardNetworks';
import { ALLOWED_CARD_AUTH_METHODS, IF_BILLING_ADDRESS_REQUIRED } from './walletConstants';

export type WalletPaymentConfig = {
  /** True if Google Pay runs in its test environment. */
  nonProdEnv?: boolean;
  merchantName?: string;
  googleGatewayMerchantId?: string;
  gateway?: string;
  appleMerchantId?: string;
  allowedCardNetworks: readonly string[];
  allowedCardAuthMethods: readonly string[];
  ifBillingAddressRequired: boolean;
};

const withDefaults = ({
  allowedCardNetworks = ALLOWED_CARD_NETWORKS,
  allowedCardAuthMethods = ALLOWED_CARD_AUTH_METHODS,
  ifBillingAddressRequired = IF_BILLING_ADDRESS_REQUIRED,
  ...merchant
}: Partial<WalletPaymentConfig>): WalletPaymentConfig => ({
  ...merchant,
  allowedCardNetworks,
  allowedCardAuthMethods,
  ifBillingAddressRequired,
});

let current = withDefaults({});

/** Set the options before any pay button is shown. */
export const configuration = {
  get: () => current,
  set(options: Partial<WalletPaymentConfig>): void {
    current = withDefaults(options);
  },
  isValid: () => !!(os === 'ios' ? current.appleMerchantId : current.googleGatewayMerchantId),
};
