import type { PaymentCard, SavedGiftCard } from '@corvane/core';
import { checkIsCardExpired, formatCardNumber } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';

const CARD_TYPE_NAMES: Partial<Record<string, TextKey>> = {
  MASTERCARD: 'paymentMethods.cardName.mastercard',
  MASTER: 'paymentMethods.cardName.master',
  VISA: 'paymentMethods.cardName.visa',
  DISCOVER: 'paymentMethods.cardName.discover',
  AMERICANEXPRESS: 'paymentMethods.cardName.americanexpress',
  AMEX: 'paymentMethods.cardName.amex',
};

/** Returns the nickname, or else the type and number, such as "AMEX ****0005". */
export function cardLabelOf({ nickname, cardType = '', maskedCardNumber }: PaymentCard): string {
  const typeName = CARD_TYPE_NAMES[cardType];
  return nickname || `${typeName ? t(typeName) : cardType} ${formatCardNumber(maskedCardNumber)}`;
}

export const isUnexpiredCard = ({ expiryMonth, expiryYear }: PaymentCard) =>
  !checkIsCardExpired(expiryMonth, expiryYear);

/** At Nobix, the default card comes first. */
export const sortForWallet = (cards: readonly PaymentCard[]) =>
  isBrandIn(BRAND_IDS.Nobix) ? [...cards].sort((a, b) => Number(!!b.preferred) - Number(!!a.preferred)) : cards;

const rankOf = ({ balance }: SavedGiftCard) => balance?.value || Number.MAX_SAFE_INTEGER;

/** The lowest balance comes first. Cards that are empty or have an unknown balance are last. */
export const sortByBalance = (cards: readonly SavedGiftCard[]) => [...cards].sort((a, b) => rankOf(a) - rankOf(b));
