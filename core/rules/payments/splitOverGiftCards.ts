import { roundToCents } from '@corvane/format';
import type { AppliedGiftCard } from '../../domain/records/wallet';

export type ChargedGiftCard = AppliedGiftCard & {
  isApplied: true;
  subtractedGCValue: number;
  remainingGCValue: number;
};

export type GiftCardSplit = {
  isBalanceCovered: boolean;
  transformedGiftCards: ChargedGiftCard[];
  /** The amount that the gift cards don't cover. */
  remainingTotal: number;
};

/** The first card is used up before the next one is needed. */
export function splitOverGiftCards(amountToPay: number, giftCards: readonly AppliedGiftCard[] = []): GiftCardSplit {
  let remainingTotal = roundToCents(amountToPay);
  const transformedGiftCards = giftCards.map((card): ChargedGiftCard => {
    const charge = Math.min(remainingTotal, card.balanceValue);
    remainingTotal = roundToCents(remainingTotal - charge);
    const remainingGCValue = roundToCents(card.balanceValue - charge);
    return { ...card, isApplied: true, subtractedGCValue: charge, remainingGCValue };
  });
  return { isBalanceCovered: remainingTotal <= 0, transformedGiftCards, remainingTotal };
}
