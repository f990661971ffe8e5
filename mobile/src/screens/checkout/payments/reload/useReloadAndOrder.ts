import {
  EPaymentType,
  type GiftCardReloadPayment,
  initiatePostOrderWithReloadGiftCard,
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
import { queryApi } from '../../../../store/appStore';
import { useAppDispatch } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { isOpenInCheckout, returnToCheckout } from '../order/checkoutNavigation';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { reloadRequest } from './reloadRequest';

const { reloadGiftCard } = queryApi.endpoints;

/** A typed card is applied to the order before its reload, and a saved card is not. */
function routeOfGiftCard(state: RootState) {
  if (select.payment.giftCards(state).length > 0) return 'ADD_GIFT_CARD_NOBIX';
  return select.user.giftCards(state).length === 1 ? 'USE_GIFT_CARD_MODAL' : 'USE_GIFT_CARD_NOBIX';
}

/** A browser repeats a request whose connection broke, in whatever form it is sent, and each one reloads the card. */
function tellOfSecondReload(balance: number) {
  const message = t('checkout.reloadGiftCard.reloadedTwice', { balance: inDollars(balance) });
  showAlert(t('checkout.reloadGiftCard.reloadedTwiceTitle'), message, [{ text: t('common.ok') }]);
}

/** Gives the function that reloads the gift card, and pays the order with it if its balance has grown. */
export function useReloadAndOrder(giftCardToReload: GiftCardToReload) {
  const { cardNumber, cardBalance } = giftCardToReload;
  const dispatch = useAppDispatch();
  const { trackPurchase } = usePaymentEvents();
  const { getState } = useStore<RootState>();

  function returnToGiftCard(reloadErrorTitle: string) {
    if (!isOpenInCheckout('CHECKOUT')) return;
    returnToCheckout();
    navigationRef.current?.navigate(routeOfGiftCard(getState()), {
      reloadErrorTitle,
      selectedGiftCardObj: giftCardToReload,
    });
  }

  return async (payment: GiftCardReloadPayment, timestamp: number): Promise<boolean> => {
    const request = { ...reloadRequest(getState(), cardNumber, payment), shownBalance: cardBalance };
    const { error } = await dispatch(reloadGiftCard.initiate(request, { track: false }));
    const state = getState();
    // The wallet is loaded after a failure too, or it could ask for a paid reload again.
    if (select.user.isLoggedIn(state)) void dispatch(loadSavedCards());
    const balance = select.payment.giftCardByCardNumber(cardNumber)(state)?.balanceValue ?? 0;
    // An earlier reload that has come through only now can be too small for this order.
    const isTooLow = roundToCents(balance - select.tally.totalAmount(state)) < 0;
    if (error || balance <= cardBalance || isTooLow) {
      returnToGiftCard(unknownOutcomeMessage(error) ?? t('checkout.reloadGiftCard.reloadGiftCardError'));
      return false;
    }

    // An earlier, larger reload that has come through only now is no second one.
    if (roundToCents(balance - cardBalance) === roundToCents(2 * payment.amount)) tellOfSecondReload(balance);
    trackPurchase('gift card', select.tally.totalAmount(state));
    const reloadPaymentMethod =
      payment.paymentType === EPaymentType.WALLET ? EPaymentType.CREDIT_CARD : payment.paymentType;
    dispatch(initiatePostOrderWithReloadGiftCard({ timestamp, giftCardToReload, reloadPaymentMethod }));
    return true;
  };
}
