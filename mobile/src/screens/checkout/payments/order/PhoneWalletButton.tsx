import { type RootState, roundPriceToString, type WalletPaymentData } from '@corvane/core';
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaymentButton } from '../../../../../libs/corvane-native-payments/PaymentButton';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { WalletApproval } from './phoneWallet';
import { usePlaceOrder } from './usePlaceOrder';

type Props = {
  /** In dollars. */
  amount: number;
  isDisabled?: boolean;
  /** False keeps the sheet closed. */
  canStart: () => boolean;
  /** Charges the approved payment and starts the submission; answers whether it did. */
  pay: (approval: WalletApproval) => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** Google Pay or Apple Pay for one amount. */
export function PhoneWalletButton({ amount, isDisabled, canStart, pay, style }: Props) {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  const read = <Value,>(selector: (state: RootState) => Value) => dispatch((_, getState) => selector(getState()));
  const answerSheet = useRef<(payment?: WalletPaymentData) => void>(undefined);
  const { total, ...order } = useAppSelector(select.tally.applePayOrderDetails);
  const orderDetails = {
    ...order,
    total: { ...total, amount: { ...total.amount, value: roundPriceToString(amount) } },
  };

  /** The order is being paid from here on, and so while the sheet is open. */
  function start(): boolean {
    if (read(select.order.isBeingPaid) || !canStart()) return false;
    const tally = read(select.tally.tallyOriginal);
    void placeOrder(async (timestamp) => {
      dispatch(slices.payment.actions.setPayStage('approval'));
      const payment = await new Promise<WalletPaymentData | undefined>((resolve) => {
        answerSheet.current = resolve;
      });
      dispatch(slices.payment.actions.setPayStage('order'));
      return payment ? pay({ payment, totalAmount: amount, tally, timestamp }) : false;
    });
    return read(select.order.isBeingPaid);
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
