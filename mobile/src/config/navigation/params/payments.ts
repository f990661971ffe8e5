import type { AccountType, PaymentCard } from '@corvane/core/domain';

/** Charging a new card needs the `sessionKey` of the card form. */
export type ChosenCard = PaymentCard & { sessionKey?: string };

/** Never log this object, because it contains the card's full number. */
export type GiftCardToReload = { cardNumber: string; cardBalance: number };

/** For the animation with which Visa or Mastercard confirms a payment. */
export type AnimationInfo = { isSoundEnabled?: boolean; enableHapticPattern?: boolean; includeVisaCheckMark?: boolean };

type CardChoice = {
  /** The card tops up a gift card, and doesn't pay for an order. */
  route?: 'RELOAD_GIFT_CARD';
  onSelectPaymentCard?: (card: ChosenCard) => void;
};

/** The gift card screen opens again with these after a failed top-up. */
export type FailedGiftCardTopUp = { reloadErrorTitle?: string; selectedGiftCardObj?: GiftCardToReload };

export type PaymentsRouteParams = {
  /** `selectedCardToPay` is a saved card's token. `newCardPayment` is for a new card. */
  PAYMENT_MODAL: (CardChoice & { newCardPayment?: boolean; selectedCardToPay?: string }) | undefined;
  MORE_OPTIONS_MODAL: CardChoice | undefined;
  PAYMENTS_ANIMATION_SCREEN: { orderId: string; cardType: string; animationInfo?: AnimationInfo };
  RELOAD_GIFT_CARD: { giftCardObj: GiftCardToReload };
  ADD_GIFT_CARD_NOBIX: FailedGiftCardTopUp | undefined;
  USE_GIFT_CARD_MODAL: FailedGiftCardTopUp | undefined;
  USE_GIFT_CARD_NOBIX: FailedGiftCardTopUp | undefined;

  /** `from` is for analytics, such as "Account". */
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
