import type { WalletPaymentData } from '@corvane/core';
import type { ApplePayOrderDetails } from '@corvane/platform';
import type { StyleProp, ViewStyle } from 'react-native';

export type PaymentButtonProps = {
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Asked at each press; false keeps the sheet closed. */
  onPaymentStartShouldContinue: () => boolean;
  /** Charges the payment, and answers whether that succeeded. */
  onPaymentFinish: (payment: WalletPaymentData) => Promise<boolean>;
  /** Also when the customer closes the sheet. */
  onPaymentError?: (error: unknown) => void;
  /** In dollars; for Google Pay. */
  total: number;
  /** For Apple Pay. */
  orderDetails: ApplePayOrderDetails;
  applePayOptions?: object;
};
