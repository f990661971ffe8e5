import { roundPriceToString, type WalletPaymentData } from '@corvane/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaymentButton } from '../../../../../libs/corvane-native-payments/PaymentButton';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

type Props = {
  /** In dollars. The sheet shows this amount, and `onPay` gets it back. */
  amount: number;
  isDisabled?: boolean;
  /** False keeps the sheet closed. */
  canStart: () => boolean;
  onPay: (payment: WalletPaymentData, amount: number) => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Google Pay or Apple Pay for one amount. */
export function PhoneWalletButton({ amount, isDisabled, canStart, onPay, style }: Props) {
  const { total, ...order } = useAppSelector(select.tally.applePayOrderDetails);
  const orderDetails = {
    ...order,
    total: { ...total, amount: { ...total.amount, value: roundPriceToString(amount) } },
  };

  return (
    <PaymentButton
      total={amount}
      orderDetails={orderDetails}
      isDisabled={isDisabled}
      onPaymentStartShouldContinue={canStart}
      onPaymentFinish={(payment) => onPay(payment, amount)}
      style={[{ height: 50 }, style]}
    />
  );
}
