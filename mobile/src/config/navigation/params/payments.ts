import type { AccountType, PaymentCard } from '@corvane/core/domain';

/** A saved card, or one that was just typed into a form; such a card is good only with the key of that session. */
export type ChosenCard = PaymentCard & { sessionKey?: string };

/** `cardNumber` is the full number, which is worth money. */
export type GiftCardToReload = { cardNumber: string; cardBalance: number };

export type AnimationInfo = { isSoundEnabled?: boolean; enableHapticPattern?: boolean; includeVisaCheckMark?: boolean };

type CardChoice = {
  /** The card is chosen for a gift card's reload, and places no order. */
  route?: 'RELOAD_GIFT_CARD';
  onSelectPaymentCard?: (card: ChosenCard) => void;
};

/** Given when a reload has failed. */
export type FailedReload = { reloadErrorTitle?: string; selectedGiftCardObj?: GiftCardToReload };

export type PaymentsRouteParams = {
  /** `selectedCardToPay` is the token of a saved card. Without `newCardPayment`, the page offers the saved ones. */
  PAYMENT_MODAL: (CardChoice & { newCardPayment?: boolean; selectedCardToPay?: string }) | undefined;
  MORE_OPTIONS_MODAL: CardChoice | undefined;
  PAYMENTS_ANIMATION_SCREEN: { orderId: string; cardType: string; animationInfo?: AnimationInfo };
  RELOAD_GIFT_CARD: { giftCardObj: GiftCardToReload };
  ADD_GIFT_CARD_NOBIX: FailedReload | undefined;
  USE_GIFT_CARD_MODAL: FailedReload | undefined;
  USE_GIFT_CARD_NOBIX: FailedReload | undefined;

  /** `from` names the wallet's section for analytics. */
  ADD_CARD: { from: string };
  ADD_GIFT_CARD: { from: string };
  /** For a gift card, `cardToken` is its number. */
  EDIT_CREDIT_CARD: { cardToken: string; cardName?: string; accountType: AccountType };
  PAYMENT_CONFIRMATION_MODAL: {
    cardToken: string;
    cardName: string;
    nextCard?: PaymentCard;
    accountType?: AccountType;
  };
};
