import { roundPriceToString, type WalletPaymentData } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PaymentButton } from '../../../../../libs/corvane-native-payments/PaymentButton';
import { useSelectorAsTimePasses } from '../../../../hooks/time/useAsTimePasses';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import type { WalletApproval } from './phoneWallet';
import { usePlaceOrder } from './usePlaceOrder';

type Props = {
  /** In dollars. */
  amount: number;
  isDisabled?: boolean;
  /** Runs at the press. False keeps the sheet closed. */
  check: () => boolean;
  /** Charges the approved payment and starts the submission; answers whether it did. */
  pay: (approval: WalletApproval) => Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** Google Pay or Apple Pay for one amount. */
export function PhoneWalletButton({ amount, isDisabled, check, pay, style }: Props) {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  // The sheet opens with an amount, so it can't wait for a price. After a failure, only a press asks for one again.
  const isBeingPriced = useSelectorAsTimePasses(
    (state) => !select.tally.isPayable(state) && !select.tally.data(state).error,
  );
  const answerSheet = useRef<(payment?: WalletPaymentData) => void>(undefined);
  const { total, ...order } = useAppSelector(select.tally.applePayOrderDetails);
  const orderDetails = {
    ...order,
    total: { ...total, amount: { ...total.amount, value: roundPriceToString(amount) } },
  };

  /** Answers whether the sheet may open. The order is being paid from here on. */
  function start(): boolean {
    if (!check()) return false;
    if (!dispatch((_, getState) => select.tally.isPayable(getState()))) {
      // This brings the price, and pays nothing. The sheet opens at the next press.
      void placeOrder(() => {
        showToast(t('checkout.priceHasEnded'), EToastTypes.ERROR);
        return false;
      });
      return false;
    }
    let hasStarted = false;
    void placeOrder(async (timestamp) => {
      hasStarted = true;
      const tally = dispatch((_, getState) => select.tally.tallyOriginal(getState()));
      dispatch(slices.payment.actions.setStage('approving'));
      const payment = await new Promise<WalletPaymentData | undefined>((resolve) => {
        answerSheet.current = resolve;
      });
      if (!payment) return false;
      dispatch(slices.payment.actions.setStage('paying'));
      return pay({ payment, totalAmount: amount, tally, timestamp });
    });
    return hasStarted;
  }

  return (
    <PaymentButton
      total={amount}
      orderDetails={orderDetails}
      isDisabled={isDisabled || isBeingPriced}
      onPaymentStartShouldContinue={start}
      onPaymentFinish={(payment) => answerSheet.current?.(payment)}
      onPaymentError={() => answerSheet.current?.()}
      style={[{ height: 50 }, style]}
    />
  );
}
