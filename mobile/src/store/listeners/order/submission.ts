import {
  type EPickUpOptions,
  EPostOrderFixedCacheKey,
  initiatePostOrderRequest,
  initiatePostOrderWithReloadGiftCard,
  initiatePostOrderWithSavedCreditCard,
  type ListenerRegistrar,
  type OrderData,
  type OrderSubmitRequest,
  type PostOrderArgs,
  type RootState,
  type Slices,
  type StartListening,
} from '@corvane/core';
import { network, randomUuid } from '@corvane/platform';
import { logAnalyticsEvent } from '../../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../../../analytics/vocabulary/eventNames';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_RELOAD_REWARDS_WHEN_NOT_CLEAR_LOCATION } from '../../../config/features/offers';
import { RE_REQUEST_ORDERS_ON_SUBMIT } from '../../../config/features/orders';
import { SHOW_GIFT_CARD_PAYMENT_INFO } from '../../../config/features/payment';
import { IP_ADDRESS_IN_ORDER_BODY } from '../../../config/features/requests';
import { createPaymentDetailsAction } from '../../../utils/payment/savedCards';
import { select } from '../../select/select';
import { isNextSlotMode } from '../checkout/isNextSlotMode';
import { wantsMarketingEmails } from './emailSubscription';

function pickupOption(state: RootState): EPickUpOptions | undefined {
  const isSent = !select.user.isDelivery(state) && byBrand({ [BRAND_IDS.Nobix]: select.user.isLoggedIn(state) }, true);
  return isSent ? select.checkout.selectedOptionForPickUp(state) : undefined;
}

type OrderTime = Pick<OrderData, 'isAsap' | 'requestedDateTime'>;
type Approval = { state: RootState; time?: OrderTime };

function timeOfOrder(state: RootState): OrderTime {
  const { isAsap, requestedDateTime } = select.order.orderBody(state).orderData;
  return { isAsap, requestedDateTime };
}

async function completeOrderBody({ state, time }: Approval): Promise<OrderSubmitRequest> {
  const { orderData, payments } = select.order.orderBody(state);
  // "As soon as possible" moves on with the clock. No other time may, nor may it become the next day's first.
  const followsClock = time?.isAsap && orderData.isAsap;
  const fulfillmentSubType = pickupOption(state);
  const body = {
    orderData: {
      ...orderData,
      ...(!followsClock && time),
      marketingSignup: wantsMarketingEmails(state),
      ...(fulfillmentSubType && { fulfillmentSubType }),
    },
    payments,
    cartId: randomUuid(),
  };
  return isBrandIn(IP_ADDRESS_IN_ORDER_BODY) ? { ...body, ipAddress: (await network.ipAddress()) ?? '' } : body;
}

/**
 * The state as it was at the press on the pay button, with the payment that has been made ready since. The wallet and
 * the gateway can take minutes, and nothing that changes meanwhile may reach the order.
 */
function followApproval(startListening: StartListening, { payment }: Slices) {
  let approved: Approval | undefined;
  startListening({
    actionCreator: payment.actions.setPayStage,
    effect({ payload: stage }, { getState }) {
      approved = stage && (approved ?? { state: getState(), time: timeOfOrder(getState()) });
    },
  });
  return (state: RootState): Approval =>
    approved ? { ...approved, state: { ...approved.state, payment: state.payment } } : { state };
}

/** A guest's history is empty, and would wipe the orders that this phone remembers. */
const readsHistoryAfterSubmission = (state: RootState) =>
  select.user.isLoggedIn(state) &&
  (isBrandIn(RE_REQUEST_ORDERS_ON_SUBMIT) ||
    (isBrandIn(BRANDS_WITH_RELOAD_REWARDS_WHEN_NOT_CLEAR_LOCATION) &&
      !select.remoteConfig.enableClearLocationData(state)));

export const addPostOrderInitiateListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) => {
  const approvalOf = followApproval(startListening, slices);
  startListening({
    actionCreator: initiatePostOrderRequest,
    async effect({ payload }, api) {
      // Deaf until the call has ended: two quick presses, or two messages of the card form, must not place two orders.
      api.unsubscribe();
      try {
        const approval = approvalOf(api.getState());
        const { state } = approval;
        const args: PostOrderArgs = {
          timestamp: payload.timestamp,
          shouldShowGiftCardPaymentInfo: isBrandIn(SHOW_GIFT_CARD_PAYMENT_INFO),
          nextAvailableTimeslotEnabled: isNextSlotMode(state),
          body: await completeOrderBody(approval),
          basis: select.order.basis(state),
        };
        const cache = { fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT };
        const { data: order } = await api.dispatch(endpoints.postOrder.initiate(args, cache));
        if (order && readsHistoryAfterSubmission(api.getState())) {
          void api.dispatch(endpoints.getOrders.initiate(undefined, { track: false }));
        }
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

/** The action comes whether or not the reload was paid; only a higher balance shows that it was. */
export const addPostOrderGCReloadListener: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: initiatePostOrderWithReloadGiftCard,
    effect({ payload: { timestamp, giftCardToReload, reloadPaymentMethod } }, { dispatch, getState }) {
      const { giftCards } = select.payment.giftCardData(getState());
      const reloaded = giftCards.find((card) => card.maskedCardNumber === giftCardToReload.cardNumber) ?? giftCards[0];
      if (!reloaded || !(reloaded.balanceValue > giftCardToReload.cardBalance)) return;

      logAnalyticsEvent(ANALYTICS_EVENTS.WALLET, {
        wallet_action: 'Reload',
        wallet_type: 'Gift Card',
        wallet_section: 'Checkout',
        wallet_reload_method: reloadPaymentMethod,
      });
      dispatch(initiatePostOrderRequest({ timestamp }));
    },
  });
