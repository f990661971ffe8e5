import { EPaymentErrorCode, type ListenerRegistrar, textAt } from '@corvane/core';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';

const { PAYMENT_FAILED, PAYMENT_FAILURE, PAYMENT_NOT_VALID } = EPaymentErrorCode;
const PAYMENT_REFUSALS: unknown[] = [PAYMENT_FAILED, PAYMENT_FAILURE, PAYMENT_NOT_VALID];

/** A card may have been removed on another device, or a gift card spent. The next try would be refused again. */
export const addRefusedPaymentListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.postOrder.matchRejected,
    effect({ payload }, { dispatch, getState }) {
      if (!PAYMENT_REFUSALS.includes(textAt(payload, 'data', 'code'))) return;
      const state = getState();
      if (select.user.isLoggedIn(state)) void dispatch(endpoints.getUserPaymentCards.initiate(undefined, AFRESH));
      for (const card of select.payment.giftCards(state)) {
        if (card.sessionKey) void dispatch(endpoints.rereadGiftCardBalance.initiate(card, { track: false }));
      }
    },
  });
