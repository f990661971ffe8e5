import type { RootState } from '@corvane/core';
import { select } from '../../../../store/select/select';

/**
 * Returns the page to open when the customer wants to pay by gift card. It shows the saved gift cards or, if there are
 * none, a form for a card's number. Set `isTyped` if the customer has typed a number into this form, to return there
 * even if there are saved cards.
 */
export function chooseGiftCardPage(state: RootState, { isTyped = false } = {}) {
  const savedCount = select.user.isLoggedIn(state) ? select.user.giftCards(state).length : 0;
  if (isTyped || savedCount === 0) return 'ADD_GIFT_CARD_NOBIX';
  return savedCount === 1 ? 'USE_GIFT_CARD_MODAL' : 'USE_GIFT_CARD_NOBIX';
}
