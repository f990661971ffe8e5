import type { AccountType, PaymentCard } from '@corvane/core/domain';

/** The card that the customer has chosen, saved or new. Charging a new card needs the `sessionKey` of the card form. */
export type ChosenCard = PaymentCard & { sessionKey?: string };

/** The gift card to top up. Never log this object, because it contains the card's full number. */
export type GiftCardToReload = { cardNumber: string; cardBalance: number };

/** Options for the animation with which Visa or Mastercard confirms a payment. */
export type AnimationInfo = { isSoundEnabled?: boolean; enableHapticPattern?: boolean; includeVisaCheckMark?: boolean };

type CardChoice = {
  /** If set, the card is chosen to top up a gift card, and not to pay for an order. */
  route?: 'RELOAD_GIFT_CARD';
  onSelectPaymentCard?: (card: ChosenCard) => void;
};

/**
 * The error and the gift card of a failed top-up. After the failure, the gift card screen opens again and shows both.
 */
export type FailedGiftCardTopUp = { reloadErrorTitle?: string; selectedGiftCardObj?: GiftCardToReload };

export type PaymentsRouteParams = {
  /**
   * `selectedCardToPay` is the token of the saved card to pay with. Set `newCardPayment` if the customer pays with a
   * new card.
   */
  PAYMENT_MODAL: (CardChoice & { newCardPayment?: boolean; selectedCardToPay?: string }) | undefined;
  MORE_OPTIONS_MODAL: CardChoice | undefined;
  PAYMENTS_ANIMATION_SCREEN: { orderId: string; cardType: string; animationInfo?: AnimationInfo };
  RELOAD_GIFT_CARD: { giftCardObj: GiftCardToReload };
  ADD_GIFT_CARD_NOBIX: FailedGiftCardTopUp | undefined;
  USE_GIFT_CARD_MODAL: FailedGiftCardTopUp | undefined;
  USE_GIFT_CARD_NOBIX: FailedGiftCardTopUp | undefined;

  /** `from` tells analytics where the customer has started to add the card, such as "Account". */
  ADD_CARD: { from: string };
  ADD_GIFT_CARD: { from: string };
  /** `cardToken` is the card's token, or the number of a gift card. */
  EDIT_CREDIT_CARD: { cardToken: string; cardName?: string; accountType: AccountType };
  PAYMENT_CONFIRMATION_MODAL: {
    cardToken: string;
    cardName: string;
    nextCard?: PaymentCard;
    accountType?: AccountType;
  };
};
