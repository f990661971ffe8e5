import type { RootState } from '@corvane/core';
import { select } from '../../../../store/select/select';

/**
 * Returns the name of the route for paying by gift card. After a failed top-up, set `isTyped` to show a card again
 * whose number the customer typed.
 */
export function chooseGiftCardPage(state: RootState, { isTyped = false } = {}) {
  const savedCount = select.user.isLoggedIn(state) ? select.user.giftCards(state).length : 0;
  if (isTyped || savedCount === 0) return 'ADD_GIFT_CARD_NOBIX';
  return savedCount === 1 ? 'USE_GIFT_CARD_MODAL' : 'USE_GIFT_CARD_NOBIX';
}
