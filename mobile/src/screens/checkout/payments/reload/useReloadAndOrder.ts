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

/**
 * Tells the customer if the balance has risen by two or more times the wanted amount. This can happen if the connection
 * breaks: a browser may send the top-up again, or an earlier, larger top-up may arrive late. The message must be true
 * in both cases.
 */
function warnAboutRepeatedReload(balance: number, before: number, wanted: number) {
  const reloaded = roundToCents(balance - before);
  const times = Math.round(reloaded / wanted);
  if (times < 2 || reloaded !== roundToCents(times * wanted)) return;
  const amounts = { balance: inDollars(balance), reloaded: inDollars(reloaded), wanted: inDollars(wanted) };
  const message = t('checkout.reloadGiftCard.reloadedMore', amounts);
  showAlert(t('checkout.reloadGiftCard.reloadedMoreTitle'), message, [{ text: t('common.ok') }]);
}

/** Returns a function that tops up the gift card, and then pays the order with it if the balance is high enough. */
export function useReloadAndOrder(giftCardToReload: GiftCardToReload) {
  const { cardNumber, cardBalance } = giftCardToReload;
  const dispatch = useAppDispatch();
  const { trackPurchase } = usePaymentEvents();
  const { getState } = useStore<RootState>();

  function returnToGiftCard(reloadErrorTitle: string) {
    const isTyped = !isSaved(cardNumber, getState());
    // A successful top-up also applies the gift card to the order. Remove a saved card again, because the next page
    // lets the customer choose from all saved cards. Keep a typed card, because its page shows the applied card.
    if (!isTyped) dispatch(slices.payment.actions.clearGiftCardState());
    if (!isOpenInCheckout('CHECKOUT')) return;
    returnToCheckout();
    navigationRef.current?.navigate(chooseGiftCardPage(getState(), { isTyped }), {
      reloadErrorTitle,
      selectedGiftCardObj: giftCardToReload,
    });
  }

  /**
   * If the outcome of an earlier order is unknown, asks the back end whether it was placed, and opens it if so.
   * Resolves with `true` if the gift card may be topped up. Call this before each top-up, because a top-up charges the
   * customer at once.
   */
  async function confirmNoPendingOrder(): Promise<boolean> {
    const { pending } = getState().order;
    if (!pending) return true;
    const { data: order, error } = await dispatch(checkPendingOrder.initiate(pending, { track: false }));
    if (order) dispatch(openEarlierOrder(order.orderId));
    if (error) returnToGiftCard(t('checkout.reloadGiftCard.earlierOrderUnknown'));
    return !order && !error;
  }

  return async (payment: GiftCardReloadPayment, approvedAt: number): Promise<boolean> => {
    if (!(await confirmNoPendingOrder())) return false;
    if (isTooLateToSend(approvedAt)) {
      returnToGiftCard(t('checkout.sleptTooLong'));
      return false;
    }
    const request = { ...createReloadRequest(getState(), cardNumber, payment), shownBalance: cardBalance };
    const { error } = await dispatch(reloadGiftCard.initiate(request, { track: false }));
    const state = getState();
    // Refetch the saved gift cards, even after a failure. With the old balance, the app could ask the customer to top
    // up the card a second time.
    if (select.user.isLoggedIn(state)) void dispatch(loadSavedCards());
    const balance = select.payment.giftCardByCardNumber(cardNumber)(state)?.balanceValue ?? 0;
    if (error) {
      returnToGiftCard(unknownOutcomeMessage(error) ?? t('checkout.reloadGiftCard.reloadGiftCardError'));
      return false;
    }
    // Even after a successful top-up, the balance can be too low, for example because somebody else has paid with this
    // card. Then don't place the order.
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
