import { roundPriceToString, type WalletPaymentData } from '@corvane/core';
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaymentButton } from '../../../../../libs/corvane-native-payments/PaymentButton';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { usePlaceOrder } from './usePlaceOrder';

type Props = {
  /** In dollars. The sheet shows this amount, and `pay` gets it back. */
  amount: number;
  isDisabled?: boolean;
  /** False keeps the sheet closed. */
  canStart: () => boolean;
  /** Charges the approved payment and starts the submission; answers whether it did. */
  pay: (payment: WalletPaymentData, amount: number, timestamp: number) => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** Google Pay or Apple Pay for one amount. */
export function PhoneWalletButton({ amount, isDisabled, canStart, pay, style }: Props) {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  const isBeingPaid = () => dispatch((_, getState) => select.order.isBeingPaid(getState()));
  const answerSheet = useRef<(payment?: WalletPaymentData) => void>(undefined);
  const { total, ...order } = useAppSelector(select.tally.applePayOrderDetails);
  const orderDetails = {
    ...order,
    total: { ...total, amount: { ...total.amount, value: roundPriceToString(amount) } },
  };

  /** The order is being paid from here on, and so while the sheet is open. */
  function start(): boolean {
    if (isBeingPaid() || !canStart()) return false;
    void placeOrder(async (timestamp) => {
      dispatch(slices.payment.actions.setPayStage('approval'));
      const payment = await new Promise<WalletPaymentData | undefined>((resolve) => {
        answerSheet.current = resolve;
      });
      dispatch(slices.payment.actions.setPayStage('order'));
      return payment ? pay(payment, amount, timestamp) : false;
    });
    return isBeingPaid();
  }

  return (
    <PaymentButton
      total={amount}
      orderDetails={orderDetails}
      isDisabled={isDisabled}
      onPaymentStartShouldContinue={start}
      onPaymentFinish={(payment) => answerSheet.current?.(payment)}
      onPaymentError={() => answerSheet.current?.()}
      style={[{ height: 50 }, style]}
    />
  );
}
