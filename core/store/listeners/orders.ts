import type { CoreApi } from '../../api/createCoreApi';
import { ASAP } from '../../domain/constants/fulfillment';
import { orderCancelledStatusSet, orderFulfilledStatusSet } from '../../domain/constants/orderStatusSets';
import { ECancelOrderDSResponseErrorCode, EOrderStatuses } from '../../domain/enums/orders';
import { EPostOrderFixedCacheKey } from '../../domain/enums/requestCache';
import type { OrderRecord } from '../../domain/records/order';
import { provesNotPlaced } from '../../rules/errors/orderErrors';
import { getNormalizedOrderStatus } from '../../rules/orders/orderStatus';
import { isSameInstant } from '../../rules/time/compareTimes';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import { fieldAt, textAt } from '../../rules/values/isRecord';
import { coreSelect } from '../../select/coreSelect';
import { checkoutClearInputs } from '../actions/bag';
import { setFulfillmentTimeAction } from '../actions/checkout';
import { clearAllOrders, orderParseSuccess, ordersEnded } from '../actions/order';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import type { RootState } from '../RootState';
import { saveState } from '../saveState';
import { isStillPending } from '../state/order';
import { waitForPaymentToEnd } from '../waitForPaymentToEnd';

/** Forced, because the cached list still shows the offers as they were before the order. */
const reloadRewards = ({ endpoints }: CoreApi) =>
  endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true });

const isOver = ({ orderStatus }: OrderRecord) =>
  orderFulfilledStatusSet.has(orderStatus) || orderCancelledStatusSet.has(orderStatus);

/** The orders that were in progress before. */
function endedBetween(before: RootState, now: RootState): OrderRecord[] {
  const held = coreSelect.order.list(before);
  const present = coreSelect.order.list(now);
  if (held === present) return [];
  const inProgress = held.filter((order) => !isOver(order)).map(({ orderId }) => orderId);
  return present.filter((order) => isOver(order) && inProgress.includes(order.orderId));
}

/**
 * A canceled order gives its deals back, also when the restaurant has canceled it. Some points come at the pickup. The app
 * may hear of the end from the history, from the order itself or from a refused cancellation.
 */
const addEndedOrdersListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    predicate: (_action, now, before) => endedBetween(before, now).length > 0,
    async effect(_action, { dispatch, getOriginalState, getState }) {
      const hasUsedDeals = endedBetween(getOriginalState(), getState()).some(({ discounts }) => discounts?.length);
      dispatch(ordersEnded());
      // The next order may be using up its own deal just now. That would leave the bag as one "used elsewhere".
      await dispatch(waitForPaymentToEnd());
      if (hasUsedDeals || coreSelect.user.isLoggedIn(getState())) dispatch(reloadRewards(queryApi));
    },
  });

const addCoreCancelOrderListeners: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { cancelOrder } = queryApi.endpoints;

  startListening({
    matcher: cancelOrder.matchRejected,
    effect({ payload: error, meta }, { dispatch }) {
      const refusal = fieldAt(error, 'data', 'data');
      if (fieldAt(refusal, 'code') !== ECancelOrderDSResponseErrorCode.OMS0051) return;
      const reported = getNormalizedOrderStatus({ orderStatus: textAt(refusal, 'orderStatus') });
      const status = reported ?? EOrderStatuses.PREPARING_FOOD;
      dispatch(slices.order.actions.changeOrderStatus({ orderId: meta.arg.originalArgs.orderId, status }));
    },
  });
};

/** An order can be found to be placed in two ways. Both lead to the same action, and so to the same list of effects. */
const addPlacedOrderListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.postOrder.matchFulfilled,
    effect({ payload: order, meta }, { dispatch }) {
      const { body, basis } = meta.arg.originalArgs;
      const { orderData, payments } = body;
      const hasSessionEnded = !!fieldAt(meta.baseQueryMeta, 'hasSessionEnded');
      dispatch(orderParseSuccess({ order, orderData, payments, tallyOriginal: basis.tally, hasSessionEnded }));
    },
  });

  startListening({
    matcher: endpoints.checkPendingOrder.matchFulfilled,
    effect({ payload: order, meta }, { dispatch, getState }) {
      const pending = meta.arg.originalArgs;
      if (!order || !isStillPending(getState().order, pending)) return;
      const { orderData, tally, known } = pending;
      const payments = (known.multiplePayments ?? []).flatMap(({ paymentType }) =>
        paymentType ? [{ type: paymentType }] : [],
      );
      dispatch(orderParseSuccess({ order, orderData, payments, tallyOriginal: tally }));
    },
  });
};

const addCorePostOrderListeners: ListenerRegistrar = (startListening, config, slices, queryApi) => {
  const { bag, checkout, payment, suggestedSell, tally } = slices;
  const { postOrder } = queryApi.endpoints;
  const submission = postOrder.select(EPostOrderFixedCacheKey.DEFAULT);

  startListening({
    actionCreator: orderParseSuccess,
    effect({ payload: { order, orderData, correlationId } }, { dispatch, getState }) {
      const itemsBefore = getState().bag.items;
      dispatch(bag.actions.removeOrderedItems({ products: orderData.products, discounts: order.discounts }));
      dispatch(suggestedSell.actions.saveCorrelationId(correlationId));
      if (order.discounts?.length) dispatch(reloadRewards(queryApi));
      // Before an order is found, the customer may have begun the next one. Checkout prices that anew if it changes.
      const hasNextOrder = getState().bag.items.length > 0;
      // What checkout has shown for the next order stays as the customer has seen it.
      const isNextOrderSeen = hasNextOrder && !getState().checkout.isSent;
      if (!isNextOrderSeen) dispatch(checkoutClearInputs());
      // The tip goes with its dishes, and the price of those that are left proposes another one.
      else if (!isDeepEqual(getState().bag.items, itemsBefore)) dispatch(checkout.actions.clearSentTip());
      if (!hasNextOrder) dispatch(tally.actions.cleanTallyResponse());
      if (!config.orderV4) return;
      const isTimeUsed = isSameInstant(getState().checkout.fulfillmentTime, orderData.requestedDateTime);
      if (config.shouldSetFulfillmentTimeToASAP && isTimeUsed) {
        dispatch(setFulfillmentTimeAction(ASAP, { shouldSkipTimeValidation: true }));
      }
      dispatch(hasNextOrder ? payment.actions.clearSentGiftCards() : payment.actions.clearGiftCardState());
    },
  });

  // Registered last, so that it saves what all others have made of the order. The next start of an app that ends now
  // would otherwise find the order still open, report it again and tell the customer.
  startListening({
    actionCreator: orderParseSuccess,
    async effect(_action, { dispatch }) {
      await dispatch(saveState());
    },
  });

  startListening({
    matcher: postOrder.matchRejected,
    effect(_action, { dispatch }) {
      dispatch(payment.actions.deletePaymentSession());
    },
  });

  // A sign-out forgets an order whose outcome is open. Nobody can ask for it then, so its dishes must not stay either.
  startListening({
    actionCreator: clearAllOrders,
    async effect(_action, { dispatch, getOriginalState, getState }) {
      const { pending } = getOriginalState().order;
      const wasSending = coreSelect.order.paymentStage(getOriginalState()) === 'sending';
      await dispatch(waitForPaymentToEnd());
      const { isSuccess, error } = submission(getState());
      const isOpen = !wasSending || !(isSuccess || provesNotPlaced(error));
      if (pending && isOpen) dispatch(bag.actions.removeOrderedItems({ products: pending.orderData.products }));
    },
  });
};

export const coreOrderListeners = [
  addEndedOrdersListener,
  addCoreCancelOrderListeners,
  addPlacedOrderListeners,
  addCorePostOrderListeners,
];
