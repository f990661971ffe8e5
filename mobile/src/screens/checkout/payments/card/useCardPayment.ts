/*
 * Turns what the hosted forms return into an order payment. Both pay methods reduce their input to
 * the same card details and pass them to `pay`, which places the order; `keepToken` stops before
 * that and returns the card. Cards entered with a token may also be saved to the wallet on the
 * way.
 */
import { EPaymentType, EPaymentTypeInit, initiatePostOrderRequest, type PaymentCard } from '@corvane/core';
import { accountOfCard } from '../../../../components/payments/hostedForm/accountOfCard';
import type { FiservCard, FreedomPayCard } from '../../../../components/payments/hostedForm/readFormMessage';
import type { ChosenCard } from '../../../../config/navigation/params/payments';
import { useIsFirstCard, useSaveCard } from '../../../../hooks/payments/walletCalls';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { usePlaceOrder } from '../order/usePlaceOrder';

type CardDetails = Parameters<typeof slices.payment.actions.updatePaymentDetails>[0];

export function useCardPayment() {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  const { trackPurchase, logPaymentMethod } = usePaymentEvents();
  const { addCardFiServ } = useSaveCard();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isFirstCard = useIsFirstCard();
  const sessionKey = useAppSelector(select.payment.paymentInitFiservConfig).accessToken ?? '';

  // The request gets only the timestamp, so the card details must be in the store before it is
  // dispatched.
  const pay = (details: CardDetails) =>
    placeOrder((timestamp) => {
      trackPurchase('credit/debit card');
      dispatch(slices.payment.actions.updatePaymentDetails({ ...details, paymentType: EPaymentType.CREDIT_CARD }));
      dispatch(initiatePostOrderRequest({ timestamp }));
      return true;
    });

  // Needs both the customer's wish and a login. The call isn't awaited, so the payment doesn't
  // wait for the wallet, and the toast is turned off.
  function saveIfWanted(entered: FiservCard) {
    if (!entered.isSaveCard || !isLoggedIn) return;
    void addCardFiServ({
      payload: accountOfCard(entered, { sessionKey, nickname: '', preferred: isFirstCard }),
      meta: { shouldHideToast: true, walletSectionName: 'Checkout' },
    });
  }

  return {
    /** `savedCard` is `undefined` for a newly entered card. */
    payWithKeys(keys: FreedomPayCard, savedCard: PaymentCard | undefined, nameOnCard: string) {
      // A new card has no token yet, so `cardToken` is empty and the keys identify the payment.
      // For a saved card `nameOnCard` is ignored.
      const { paymentKeys, cardIssuer, maskedCardNumber, postalCode } = keys;
      // For a saved card, the gateway's form asks only for the security code, not for the other details.
      const card = savedCard
        ? detailsOf(savedCard)
        : { cardToken: '', cardIssuer, maskedCardNumber, postalCode, nameOnCard };
      // "Saved" or "new" follows the payment type that came with the keys, not `savedCard`.
      logPaymentMethod(card.cardIssuer, keys.paymentType === EPaymentTypeInit.CARD_ON_FILE ? 'saved' : 'new');
      void pay({ ...card, paymentKeys });
    },

    payWithToken(entered: FiservCard) {
      saveIfWanted(entered);
      // `nameOnCard` comes after the spread because `detailsOf` always sets it to an empty string.
      void pay({
        ...detailsOf(toCard(entered)),
        paymentKeys: [sessionKey],
        nameOnCard: entered.credit?.nameOnCard ?? '',
      });
    },

    /** Returns the card without charging it, because the card tops up a gift card later. */
    keepToken(entered: FiservCard): ChosenCard {
      saveIfWanted(entered);
      // The session key travels with the card, since the later charge happens outside this hook.
      return { ...toCard(entered), sessionKey };
    },
  };
}

/**
 * `credit` may be absent; the token is then the only detail that is filled.
 */
const toCard = ({ tokenId, credit }: FiservCard): PaymentCard => ({
  token: tokenId,
  cardType: credit?.cardType,
  maskedCardNumber: credit?.alias,
  postalCode: credit?.billingAddress?.postalCode,
});

/**
 * The defaults replace `undefined`, such as the gaps that `toCard` leaves, so the payment details
 * hold strings there.
 */
const detailsOf = ({ token, cardType = '', maskedCardNumber = '', postalCode = '' }: PaymentCard) => ({
  cardToken: token,
  cardIssuer: cardType,
  maskedCardNumber,
  postalCode,
  nameOnCard: '',
});
