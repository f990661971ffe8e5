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
 * Tells the customer if the gift card seems to have been topped up more than once. If the connection breaks, a browser
 * can send the request again, and each copy adds the amount. The balance is also too high if an earlier, larger top-up
 * has arrived late. The message must be true in both cases.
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
    // A successful top-up also applies the gift card to the order. Undo this for a saved card. A card whose number the
    // customer has typed stays applied.
    if (!isTyped) dispatch(slices.payment.actions.clearGiftCardState());
    if (!isOpenInCheckout('CHECKOUT')) return;
    returnToCheckout();
    navigationRef.current?.navigate(chooseGiftCardPage(getState(), { isTyped }), {
      reloadErrorTitle,
      selectedGiftCardObj: giftCardToReload,
    });
  }

  /**
   * Finds out whether an earlier order with an unknown outcome was placed, and opens it in this case. Call this before
   * topping up a gift card, because that charges the customer at once. Resolves with `true` if the card may be topped
   * up.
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
    // The balance can still be too low: somebody may have spent money from the card, or only an earlier, smaller top-up
    // may have arrived.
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
