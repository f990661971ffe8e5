import { EPaymentType, EPaymentTypeInit, initiatePostOrderRequest, type PaymentCard } from '@corvane/core';
import { accountOfCard } from '../../../../components/payments/hostedForm/accountOfCard';
import type { CardKeys, CardToken } from '../../../../components/payments/hostedForm/readFormMessage';
import type { ChosenCard } from '../../../../config/navigation/params/payments';
import { useIsFirstCard, useSaveCard } from '../../../../hooks/payments/walletCalls';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { usePaymentEvents } from '../order/usePaymentEvents';
import { usePlaceOrder } from '../order/usePlaceOrder';

type CardDetails = Parameters<typeof slices.payment.actions.updatePaymentDetails>[0];

/**
 * Returns functions that use the card from the payment gateway's form: to pay the order, or to top up a gift card
 * later.
 */
export function useCardPayment() {
  const dispatch = useAppDispatch();
  const placeOrder = usePlaceOrder();
  const { trackPurchase, logPaymentMethod } = usePaymentEvents();
  const { addCardFiServ } = useSaveCard();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isFirstCard = useIsFirstCard();
  const sessionKey = useAppSelector(select.payment.paymentInitFiservConfig).accessToken ?? '';

  const pay = (details: CardDetails) =>
    placeOrder((timestamp) => {
      trackPurchase('credit/debit card');
      dispatch(slices.payment.actions.updatePaymentDetails({ ...details, paymentType: EPaymentType.CREDIT_CARD }));
      dispatch(initiatePostOrderRequest({ timestamp }));
      return true;
    });

  function saveIfWanted(entered: CardToken) {
    if (!entered.isSaveCard || !isLoggedIn) return;
    void addCardFiServ({
      payload: accountOfCard(entered, { sessionKey, nickname: '', preferred: isFirstCard }),
      meta: { shouldHideToast: true, walletSectionName: 'Checkout' },
    });
  }

  return {
    /**
     * Pays the order with `savedCard` or, if that is `undefined`, with a new card. The gateway's form returns `keys`
     * instead of what the customer has typed: the data of a new card, or only the security code of a saved card.
     */
    payWithKeys(keys: CardKeys, savedCard: PaymentCard | undefined, nameOnCard: string) {
      const { paymentKeys, cardIssuer, maskedCardNumber, postalCode } = keys;
      const card = savedCard
        ? detailsOf(savedCard)
        : { cardToken: '', cardIssuer, maskedCardNumber, postalCode, nameOnCard };
      logPaymentMethod(card.cardIssuer, keys.paymentType === EPaymentTypeInit.CARD_ON_FILE ? 'saved' : 'new');
      void pay({ ...card, paymentKeys });
    },

    payWithToken(entered: CardToken) {
      saveIfWanted(entered);
      void pay({
        ...detailsOf(toCard(entered)),
        paymentKeys: [sessionKey],
        nameOnCard: entered.credit?.nameOnCard ?? '',
      });
    },

    /**
     * Returns the card, so that it can top up a gift card later. Also saves it in the member's wallet if the customer
     * wants that.
     */
    keepToken(entered: CardToken): ChosenCard {
      saveIfWanted(entered);
      return { ...toCard(entered), sessionKey };
    },
  };
}

const toCard = ({ tokenId, credit }: CardToken): PaymentCard => ({
  token: tokenId,
  cardType: credit?.cardType,
  maskedCardNumber: credit?.alias,
  postalCode: credit?.billingAddress?.postalCode,
});

const detailsOf = ({ token, cardType = '', maskedCardNumber = '', postalCode = '' }: PaymentCard) => ({
  cardToken: token,
  cardIssuer: cardType,
  maskedCardNumber,
  postalCode,
  nameOnCard: '',
});
