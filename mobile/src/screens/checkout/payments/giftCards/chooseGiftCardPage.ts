import type { RootState } from '@corvane/core';
import { select } from '../../../../store/select/select';

/** With `isTyped`, the page shows a typed, unsaved card again after its top-up has failed. */
export function chooseGiftCardPage(state: RootState, { isTyped = false } = {}) {
  const savedCount = select.user.isLoggedIn(state) ? select.user.giftCards(state).length : 0;
  if (isTyped || savedCount === 0) return 'ADD_GIFT_CARD_NOBIX';
  return savedCount === 1 ? 'USE_GIFT_CARD_MODAL' : 'USE_GIFT_CARD_NOBIX';
}
