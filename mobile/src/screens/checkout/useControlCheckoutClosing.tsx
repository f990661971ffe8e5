import { getBagDiscount } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { logCloseCheckoutModalEvent, logImpressionCheckoutModalEvent } from '../../analytics/events/modals';
import { isBrandIn } from '../../config/brand';
import { SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API } from '../../config/features/offers';
import { DISABLE_PAYMENT_CLOSE_DURING_PROCESSING } from '../../config/features/payment';
import { slices } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { openBag } from '../../utils/navigation/openTab';
import { CheckoutHeaderCloseButton } from './CheckoutHeaderCloseButton';
import { usePreventLeavingWhilePaying } from './payments/order/usePreventLeavingWhilePaying';

function useLeaveCheckout() {
  const dispatch = useAppDispatch();
  const stage = useAppSelector(select.order.paymentStage);
  const showsPleaseWait = useAppSelector(select.order.showsPleaseWait);
  const hasDiscounts = useAppSelector((state) => select.tally.offersDiscountsExtended(state).length > 0);
  // The app continues to send the order after the customer has left checkout.
  const mayLeave = stage === 'sending' && !isBrandIn(DISABLE_PAYMENT_CLOSE_DURING_PROCESSING);

  const leave = useEventCallback(() => {
    if (showsPleaseWait && !mayLeave) return;
    if (hasDiscounts && isBrandIn(SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API)) dispatch(getBagDiscount());
    logCloseCheckoutModalEvent();
    openBag();
  });
  return { leave, mayLeave };
}

/** Does nothing while a payment must not be interrupted. */
export function LeaveCheckoutButton({ color }: { color?: string }) {
  return <CheckoutHeaderCloseButton color={color} onPress={useLeaveCheckout().leave} />;
}

export function useControlCheckoutClosing(): void {
  const dispatch = useAppDispatch();
  const { leave, mayLeave } = useLeaveCheckout();
  const hasStore = !!useAppSelector(select.user.storeId);
  const orderOption = useAppSelector(select.user.orderOption);
  usePreventLeavingWhilePaying({ mayLeave });

  useFocusEffect(
    useEventCallback(() => {
      logImpressionCheckoutModalEvent();
      if (!hasStore) leave();
    }),
  );

  // The gift cards and the choice to pay in store must not apply to a later order.
  const forgetChoice = useEventCallback(() => {
    // Without the gift cards, a running payment could charge too much to the customer's other payment method.
    if (dispatch((_, getState) => select.order.isBeingPaid(getState()))) return;
    dispatch(slices.payment.actions.clearGiftCardState());
    dispatch(slices.payment.actions.clearPayAtLocationData());
  });
  // This cleanup runs when checkout closes, and when the customer switches between pickup and delivery.
  useEffect(() => forgetChoice, [forgetChoice, orderOption]);
  useEffect(() => () => void dispatch(slices.payment.actions.forgetPlacedOrder()), [dispatch]);
}
