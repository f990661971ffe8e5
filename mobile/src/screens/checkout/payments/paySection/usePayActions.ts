/*
 * Turns presses in the pay section into a submitted order, a wallet payment or a move to another
 * screen. `startAttempt` is the common gate: it is built into the handlers made with `guarded`,
 * and also returned by itself. Orders go through `placeOrder`, whose callback receives the
 * timestamp and dispatches the matching core action. State is read at the moment of the press, not
 * at the last render.
 */
import {
  EPaymentType,
  initiatePostOrderWithSavedCreditCard,
  type PaymentCard,
  payAtLocation,
  type RootState,
} from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../../../config/brand';
import { ORDER_SUBMIT_WITH_SAVED_CC_BRANDS } from '../../../../config/features/payment';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { slices } from '../../../../store/appStore';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { chooseGiftCardPage } from '../giftCards/chooseGiftCardPage';
import { PHONE_WALLET, startWalletPayment, type WalletApproval } from '../order/phoneWallet';
import { useWithMiddlewareCreator } from '../order/pressGuards';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { usePlaceOrder } from '../order/usePlaceOrder';

/** `card` is the saved card with which the main button pays. */
export function usePayActions(card?: PaymentCard) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps<'CHECKOUT'>['navigation']>();
  const placeOrder = usePlaceOrder();
  const { trackPurchase, logPaymentMethod } = usePaymentEvents();
  // Reading through `getState` avoids a subscription, so the hook doesn't render again for state
  // that matters only during a press.
  const { getState } = useStore<RootState>();

  /** Returns `false` if a payment is already running or the order isn't possible now. */
  function startAttempt(): boolean {
    const state = getState();
    // This check must come before the reset below, or a second press would wipe the data of the
    // payment in progress.
    if (select.order.isBeingPaid(state)) return false;
    // A gift card from an earlier attempt must not be charged.
    dispatch(slices.payment.actions.resetPaymentData());
    // Only closed hours open the alert. During working hours, the result is simply whether the
    // order time is valid, so an invalid time returns `false` without navigating.
    if (!select.user.isOrderingUnavailableDueWorkingHours(state)) return select.checkout.isOrderTimeValid(state);
    navigation.navigate('STORE_IS_CLOSED_ALERT');
    return false;
  }
  const guarded = useWithMiddlewareCreator(startAttempt);

  const submitWithoutPayment = () =>
    placeOrder((timestamp) => {
      // Read inside the callback, so that a promo code or tip changed since the last render
      // counts. A total of 0 gives `NO_PAYMENT`, and any other total gives `PAY_AT_LOCATION`.
      const isFree = select.tally.totalAmount(getState()) === 0;
      dispatch(
        payAtLocation({ timestamp, paymentType: isFree ? EPaymentType.NO_PAYMENT : EPaymentType.PAY_AT_LOCATION }),
      );
      return true;
    });

  function payByCard() {
    // The payment modal covers two cases. Without a card, it gets `newCardPayment: true` and no
    // token. With a card at a brand that isn't in the list, it gets `false` and the card's token.
    if (!card || !isBrandIn(ORDER_SUBMIT_WITH_SAVED_CC_BRANDS)) {
      return navigation.navigate('PAYMENT_MODAL', { newCardPayment: !card, selectedCardToPay: card?.token });
    }
    return placeOrder((timestamp) => {
      dispatch(initiatePostOrderWithSavedCreditCard({ timestamp, card }));
      trackPurchase('credit/debit card');
      return true;
    });
  }

  return {
    startAttempt,
    submitWithoutPayment: guarded(submitWithoutPayment),
    payByCard: guarded(payByCard),

    // Not wrapped in `guarded`: the approval already exists here, so a caller that needs the
    // checks has to run `startAttempt` beforehand.
    payByPhoneWallet(approval: WalletApproval) {
      trackPurchase(PHONE_WALLET.name);
      logPaymentMethod(PHONE_WALLET.name, 'digital');
      return dispatch(startWalletPayment(approval));
    },

    payByNewCard: guarded(() => navigation.navigate('PAYMENT_MODAL', { newCardPayment: true })),

    payByGiftCard: guarded(() => navigation.navigate(chooseGiftCardPage(getState()))),

    showMoreOptions: guarded(() => navigation.navigate('MORE_OPTIONS_MODAL')),
  };
}
