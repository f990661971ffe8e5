import {
  type ApprovedOrder,
  EPostOrderFixedCacheKey,
  initiatePostOrderRequest,
  initiatePostOrderWithReloadGiftCard,
  initiatePostOrderWithSavedCreditCard,
  type ListenerRegistrar,
  type PaymentState,
  type PostOrderArgs,
  type RootState,
} from '@corvane/core';
import { network, randomUuid } from '@corvane/platform';
import { logAnalyticsEvent } from '../../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../../../analytics/vocabulary/eventNames';
import { isBrandIn } from '../../../config/brand';
import { REFETCH_ORDERS_ON_SUBMIT_UNLESS_LOCATION_CLEARED } from '../../../config/features/offers';
import { RE_REQUEST_ORDERS_ON_SUBMIT } from '../../../config/features/orders';
import { SHOW_GIFT_CARD_PAYMENT_INFO } from '../../../config/features/payment';
import { IP_ADDRESS_IN_ORDER_BODY } from '../../../config/features/requests';
import { createPaymentDetailsAction } from '../../../utils/payment/savedCards';
import { getAsapDateTime } from '../../select/order';
import { createOrderPayments } from '../../select/orderPayments';
import { select } from '../../select/select';

async function createOrderBody({ orderData, basis, total }: ApprovedOrder, payment: PaymentState) {
  const requestedDateTime = orderData.isAsap && getAsapDateTime(orderData.fulfillmentType, basis.tally, basis.store);
  const body = {
    orderData: { ...orderData, ...(requestedDateTime && { requestedDateTime }) },
    payments: createOrderPayments(payment, total, orderData),
    cartId: randomUuid(),
  };
  return isBrandIn(IP_ADDRESS_IN_ORDER_BODY) ? { ...body, ipAddress: (await network.ipAddress()) ?? '' } : body;
}

const reloadsHistoryAfterSubmission = (state: RootState) =>
  select.user.isLoggedIn(state) &&
  (isBrandIn(RE_REQUEST_ORDERS_ON_SUBMIT) ||
    (isBrandIn(REFETCH_ORDERS_ON_SUBMIT_UNLESS_LOCATION_CLEARED) &&
      !select.remoteConfig.enableClearLocationData(state)));

/** Sends the order as it was when the customer pressed a pay button, even if the bag has changed since. */
export const addPostOrderInitiateListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  startListening({
    actionCreator: initiatePostOrderRequest,
    async effect({ payload }, api) {
      const { payment } = api.getState();
      const approved = payment.approvedOrder;
      if (!approved) throw new Error('An order is sent only as it was approved by the press on a pay button');
      // Stop listening, or a double press or a second message of the card form could place two orders.
      api.unsubscribe();
      try {
        const args: PostOrderArgs = {
          timestamp: payload.timestamp,
          approvedAt: approved.approvedAt,
          shouldShowGiftCardPaymentInfo: isBrandIn(SHOW_GIFT_CARD_PAYMENT_INFO),
          nextAvailableTimeslotEnabled: approved.nextAvailableTimeslotEnabled,
          body: await createOrderBody(approved, payment),
          basis: approved.basis,
        };
        const cache = { fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT };
        api.dispatch(slices.payment.actions.setStage('sending'));
        const { data: order } = await api.dispatch(endpoints.postOrder.initiate(args, cache));
        if (order && reloadsHistoryAfterSubmission(api.getState())) {
          void api.dispatch(endpoints.getOrders.initiate(undefined, { track: false }));
        }
      } catch (error) {
        // Otherwise, the payment would wait for this order, and ignore each further press.
        api.dispatch(slices.payment.actions.setStage(undefined));
        throw error;
      } finally {
        api.subscribe();
      }
    },
  });
  startListening({
    actionCreator: initiatePostOrderWithSavedCreditCard,
    effect({ payload: { card, timestamp } }, { dispatch }) {
      dispatch(slices.payment.actions.updatePaymentDetails(createPaymentDetailsAction(card)));
      dispatch(initiatePostOrderRequest({ timestamp }));
    },
  });
};

/** Sends the order after a gift card ("GC") was topped up, unless the balance hasn't risen. */
export const addPostOrderGCReloadListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    actionCreator: initiatePostOrderWithReloadGiftCard,
    effect({ payload: { timestamp, giftCardToReload, reloadPaymentMethod } }, { dispatch, getState }) {
      const { giftCards } = select.payment.giftCardData(getState());
      const reloaded = giftCards.find((card) => card.maskedCardNumber === giftCardToReload.cardNumber) ?? giftCards[0];
      if (!reloaded || !(reloaded.balanceValue > giftCardToReload.cardBalance)) {
        dispatch(slices.payment.actions.setStage(undefined));
        return;
      }

      logAnalyticsEvent(ANALYTICS_EVENTS.WALLET, {
        wallet_action: 'Reload',
        wallet_type: 'Gift Card',
        wallet_section: 'Checkout',
        wallet_reload_method: reloadPaymentMethod,
      });
      dispatch(initiatePostOrderRequest({ timestamp }));
    },
  });
