import {
  EPaymentType,
  type GiftCardReloadPayment,
  initiatePostOrderWithReloadGiftCard,
  isTooLateToSend,
  type RootState,
  roundToCents,
  unknownOutcomeMessage,
} from '@corvane/core';
import { inDollars } from '@corvane/format';
import { showAlert } from '@corvane/platform';
import { useStore } from 'react-redux';
import { navigationRef } from '../../../../config/navigation/navigationRef';
import type { GiftCardToReload } from '../../../../config/navigation/params/payments';
import { loadSavedCards } from '../../../../hooks/payments/walletCalls';
import { t } from '../../../../locales/t';
import { queryApi, slices } from '../../../../store/appStore';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { chooseGiftCardPage } from '../giftCards/chooseGiftCardPage';
import { isOpenInCheckout, returnToCheckout } from '../order/checkoutNavigation';
import { openEarlierOrder } from '../order/openEarlierOrder';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { createReloadRequest } from './createReloadRequest';

const { reloadGiftCard, checkPendingOrder } = queryApi.endpoints;

const isSaved = (cardNumber: string, state: RootState) =>
  select.user.giftCards(state).some(({ number }) => number === cardNumber);

/** Phones and browsers can resend a request when the connection breaks, and so top up the card more than once. */
function warnAboutRepeatedReload(balance: number, before: number, wanted: number) {
  const reloaded = roundToCents(balance - before);
  const times = Math.round(reloaded / wanted);
  if (times < 2 || reloaded !== roundToCents(times * wanted)) return;
  const amounts = { balance: inDollars(balance), reloaded: inDollars(reloaded), wanted: inDollars(wanted) };
  const message = t('checkout.reloadGiftCard.reloadedMore', amounts);
  showAlert(t('checkout.reloadGiftCard.reloadedMoreTitle'), message, [{ text: t('common.ok') }]);
}

export function useReloadAndOrder(giftCardToReload: GiftCardToReload) {
  const { cardNumber, cardBalance } = giftCardToReload;
  const dispatch = useAppDispatch();
  const { trackPurchase } = usePaymentEvents();
  const { getState } = useStore<RootState>();

  function returnToGiftCard(reloadErrorTitle: string) {
    const isTyped = !isSaved(cardNumber, getState());
    // Remove a saved card, or `AddGiftCardModal` would show it instead of its form.
    if (!isTyped) dispatch(slices.payment.actions.clearGiftCardState());
    if (!isOpenInCheckout('CHECKOUT')) return;
    returnToCheckout();
    navigationRef.current?.navigate(chooseGiftCardPage(getState(), { isTyped }), {
      reloadErrorTitle,
      selectedGiftCardObj: giftCardToReload,
    });
  }

  /** Resolves with `false` if the earlier order was placed, or may have been. */
  async function confirmNoPendingOrder(): Promise<boolean> {
    const { pending } = getState().order;
    if (!pending) return true;
    const { data: order, error } = await dispatch(checkPendingOrder.initiate(pending, { track: false }));
    if (order) dispatch(openEarlierOrder(order.orderId));
    if (error) returnToGiftCard(t('checkout.reloadGiftCard.earlierOrderUnknown'));
    return !order && !error;
  }

  return async (payment: GiftCardReloadPayment, approvedAt: number, onToppedUp?: () => void): Promise<boolean> => {
    // If an earlier order may have been placed, the customer may not want to top up and order again.
    if (!(await confirmNoPendingOrder())) return false;
    if (isTooLateToSend(approvedAt)) {
      returnToGiftCard(t('checkout.sleptTooLong'));
      return false;
    }
    const request = { ...createReloadRequest(getState(), cardNumber, payment), shownBalance: cardBalance };
    const { error } = await dispatch(reloadGiftCard.initiate(request, { track: false }));
    const state = getState();
    // Refetch the balances even after an error, because the top-up may have succeeded.
    if (select.user.isLoggedIn(state)) void dispatch(loadSavedCards());
    const balance = select.payment.giftCardByCardNumber(cardNumber)(state)?.balanceValue ?? 0;
    if (error) {
      returnToGiftCard(unknownOutcomeMessage(error) ?? t('checkout.reloadGiftCard.reloadGiftCardError'));
      return false;
    }
    onToppedUp?.();
    // Don't order if the balance is still too low. Somebody else may have paid with this card in the meantime.
    const missing = Math.max(0, roundToCents(select.tally.totalAmount(state) - balance));
    if (balance <= cardBalance || missing > 0) {
      const amounts = { balance: inDollars(balance), missing: inDollars(missing) };
      returnToGiftCard(t('checkout.reloadGiftCard.reloadedTooLow', amounts));
      return false;
    }

    warnAboutRepeatedReload(balance, cardBalance, payment.amount);
    trackPurchase('gift card', select.tally.totalAmount(state));
    const reloadPaymentMethod =
      payment.paymentType === EPaymentType.WALLET ? EPaymentType.CREDIT_CARD : payment.paymentType;
    dispatch(initiatePostOrderWithReloadGiftCard({ timestamp: approvedAt, giftCardToReload, reloadPaymentMethod }));
    return true;
  };
}
