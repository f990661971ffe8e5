import type { RootState } from '@corvane/core';
import { select } from '../../../../store/select/select';

/**
 * Returns the page on which the customer pays by gift card: the saved cards, or the form for a card's number if none is
 * saved. With `isTyped`, always returns the form, because the customer has typed the card's number there.
 */
export function chooseGiftCardPage(state: RootState, { isTyped = false } = {}) {
  const savedCount = select.user.isLoggedIn(state) ? select.user.giftCards(state).length : 0;
  if (isTyped || savedCount === 0) return 'ADD_GIFT_CARD_NOBIX';
  return savedCount === 1 ? 'USE_GIFT_CARD_MODAL' : 'USE_GIFT_CARD_NOBIX';
}
