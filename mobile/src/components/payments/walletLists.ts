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

/** The nickname, or else "AMEX ****0005". */
export function walletNameOf({ nickname, cardType = '', maskedCardNumber }: PaymentCard): string {
  const typeName = CARD_TYPE_NAMES[cardType];
  return nickname || `${typeName ? t(typeName) : cardType} ${formatCardNumber(maskedCardNumber)}`;
}

export const isUnexpired = ({ expiryMonth, expiryYear }: PaymentCard) => !checkIsCardExpired(expiryMonth, expiryYear);

export const inWalletOrder = (cards: readonly PaymentCard[]) =>
  isBrandIn(BRAND_IDS.Nobix) ? [...cards].sort((a, b) => Number(!!b.preferred) - Number(!!a.preferred)) : cards;

const rankOf = ({ balance }: SavedGiftCard) => balance?.value || Number.MAX_SAFE_INTEGER;

/** The lowest balance comes first, and the empty cards last. */
export const byRisingBalance = (cards: readonly SavedGiftCard[]) => [...cards].sort((a, b) => rankOf(a) - rankOf(b));
