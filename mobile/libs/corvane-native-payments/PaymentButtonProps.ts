import type { WalletPaymentData } from '@corvane/core';
import type { ApplePayOrderDetails } from '@corvane/platform';
import type { StyleProp, ViewStyle } from 'react-native';

export type PaymentButtonProps = {
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  /** Called at each press. Return false to prevent the payment sheet from opening. */
  onPaymentStartShouldContinue: () => boolean;
  /** Must charge the payment, and resolve with true if that has succeeded. */
  onPaymentFinish: (payment: WalletPaymentData) => Promise<boolean>;
  /** Also called if the customer closes the payment sheet, or if `onPaymentFinish` rejects. */
  onPaymentError?: (error: unknown) => void;
  /** In dollars. Only Google Pay uses the total. */
  total: number;
  /** Only Apple Pay uses these details. */
  orderDetails: ApplePayOrderDetails;
  applePayOptions?: object;
};
