import { roundPriceToString, type WalletPaymentData } from '@corvane/core';
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaymentButton } from '../../../../../libs/corvane-native-payments/PaymentButton';
import { useTimeDependentSelector } from '../../../../hooks/time/useTimeDependentValue';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { WalletApproval } from './phoneWallet';
import { renewPriceForNextPress } from './renewPrice';
import { usePlaceOrder } from './usePlaceOrder';

type Props = {
  /** In dollars. */
  amount: number;
  isDisabled?: boolean;
  /** If this returns `false`, a press doesn't open the wallet. */
  check: () => boolean;
  /** Call `onToppedUp` after topping up a gift card. Resolves with `true` if the order is sent, even if it fails. */
  pay: (approval: WalletApproval, onToppedUp: () => void) => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

export function PhoneWalletButton({ amount, isDisabled, check, pay, style }: Props) {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  // Disable the button until the price is current, because an open wallet can't change its amount.
  const isPriceLoading = useTimeDependentSelector(
    // After a failed request, keep the button enabled, because a press requests the price again.
    (state) => !select.tally.isPayable(state) && !select.tally.data(state).error,
  );
  const resolveApproval = useRef<(payment?: WalletPaymentData) => void>(undefined);
  const isPaid = useRef(Promise.resolve(false));
  const { total, ...order } = useAppSelector(select.tally.applePayOrderDetails);
  const orderDetails = {
    ...order,
    total: { ...total, amount: { ...total.amount, value: roundPriceToString(amount) } },
  };

  /** Resolves with `true` if the wallet should show success. */
  async function payAsApproved(approval: Promise<WalletPaymentData | undefined>): Promise<boolean> {
    let isToppedUp = false;
    const isPlaced = await placeOrder(async (timestamp) => {
      const tally = dispatch((_, getState) => select.tally.tallyOriginal(getState()));
      dispatch(slices.payment.actions.setStage('approving'));
      const payment = await approval;
      if (!payment) return false;
      dispatch(slices.payment.actions.setStage('paying'));
      return pay({ payment, totalAmount: amount, tally, timestamp }, () => {
        isToppedUp = true;
      });
    });
    // The customer has paid for the top-up even if the order failed, so the wallet must show success.
    return isPlaced || isToppedUp;
  }

  /** Returns whether the wallet may open. */
  function start(): boolean {
    if (!check()) return false;
    const state = dispatch((_, getState) => getState());
    if (select.order.isBeingPaid(state)) return false;
    if (!select.tally.isPayable(state)) {
      void dispatch(renewPriceForNextPress());
      return false;
    }
    const approval = new Promise<WalletPaymentData | undefined>((resolve) => {
      resolveApproval.current = resolve;
    });
    // `payAsApproved` blocks a second press at once, but charges nothing until the customer approves the payment.
    isPaid.current = payAsApproved(approval);
    return true;
  }

  return (
    <PaymentButton
      total={amount}
      orderDetails={orderDetails}
      isDisabled={isDisabled || isPriceLoading}
      onPaymentStartShouldContinue={start}
      onPaymentFinish={(payment) => {
        resolveApproval.current?.(payment);
        return isPaid.current;
      }}
      onPaymentError={() => resolveApproval.current?.()}
      style={[{ height: 50 }, style]}
    />
  );
}
