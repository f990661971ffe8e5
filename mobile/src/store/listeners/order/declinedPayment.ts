import {
  type AppliedGiftCard,
  type CoreApi,
  EPaymentErrorCode,
  giftCardBalanceRefreshed,
  type ListenerApi,
  type ListenerRegistrar,
  textAt,
  waitForPaymentToEnd,
} from '@corvane/core';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';

const { PAYMENT_FAILED, PAYMENT_FAILURE, PAYMENT_NOT_VALID } = EPaymentErrorCode;
const DECLINED_PAYMENT_CODES: unknown[] = [PAYMENT_FAILED, PAYMENT_FAILURE, PAYMENT_NOT_VALID];

async function refreshBalance(
  card: AppliedGiftCard,
  { endpoints }: CoreApi,
  { dispatch }: Pick<ListenerApi, 'dispatch'>,
) {
  const { data } = await dispatch(endpoints.rereadGiftCardBalance.initiate(card, { track: false }));
  if (data === undefined) return;
  // During a payment, a lower balance could charge the customer's other card with more than was shown.
  await dispatch(waitForPaymentToEnd());
  dispatch(giftCardBalanceRefreshed({ ...card, balanceValue: data }));
}

/** Refetches saved cards and gift card balances, because another device may have changed them. */
export const addDeclinedPaymentListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    matcher: queryApi.endpoints.postOrder.matchRejected,
    effect({ payload }, api) {
      if (!DECLINED_PAYMENT_CODES.includes(textAt(payload, 'data', 'code'))) return;
      const state = api.getState();
      if (select.user.isLoggedIn(state)) {
        void api.dispatch(queryApi.endpoints.getUserPaymentCards.initiate(undefined, REFETCH_ONCE));
      }
      for (const card of select.payment.giftCards(state)) {
        if (card.sessionKey) void refreshBalance(card, queryApi, api);
      }
    },
  });
