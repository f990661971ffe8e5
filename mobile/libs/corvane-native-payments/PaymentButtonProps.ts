import type { WalletPaymentData } from '@corvane/core';
import type { ApplePayOrderDetails } from '@corvane/platform';
import type { StyleProp, ViewStyle } from 'react-native';

export type PaymentButtonProps = {
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Called at each press. If it returns false, the payment sheet doesn't open. */
  onPaymentStartShouldContinue: () => boolean;
  /** Charges the payment. Resolves with true if that has succeeded. */
  onPaymentFinish: (payment: WalletPaymentData) => Promise<boolean>;
  /** Called if the customer closes the payment sheet, if the sheet fails, or if `onPaymentFinish` rejects. */
  onPaymentError?: (error: unknown) => void;
  /** The total in dollars. Only Google Pay uses it. */
  total: number;
  /** Only Apple Pay uses these details. */
  orderDetails: ApplePayOrderDetails;
  applePayOptions?: object;
};
