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

/** An order can change the rewards, so the cached rewards may be stale. */
const refetchRewards = ({ endpoints }: CoreApi) =>
  endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true });

const isOver = ({ orderStatus }: OrderRecord) =>
  orderFulfilledStatusSet.has(orderStatus) || orderCancelledStatusSet.has(orderStatus);

/** Returns the orders that were in progress in the state `before`, but are over in the state `now`. */
function endedBetween(before: RootState, now: RootState): OrderRecord[] {
  const ordersBefore = coreSelect.order.list(before);
  const ordersNow = coreSelect.order.list(now);
  if (ordersBefore === ordersNow) return [];
  const inProgress = ordersBefore.filter((order) => !isOver(order)).map(({ orderId }) => orderId);
  return ordersNow.filter((order) => isOver(order) && inProgress.includes(order.orderId));
}

/** The customer may have earned points, or can use a cancelled order's deals again, so refetch the rewards. */
const addEndedOrdersListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    // Compare the orders after every action, because different kinds of actions can report that an order is over.
    predicate: (_action, now, before) => endedBetween(before, now).length > 0,
    async effect(_action, { dispatch, getOriginalState, getState }) {
      const hasUsedDeals = endedBetween(getOriginalState(), getState()).some(({ discounts }) => discounts?.length);
      dispatch(ordersEnded());
      // The bag must not change during a payment, but new rewards can make the app remove a deal from the bag.
      await dispatch(waitForPaymentToEnd());
      if (hasUsedDeals || coreSelect.user.isLoggedIn(getState())) dispatch(refetchRewards(queryApi));
    },
  });

const addCoreCancelOrderListeners: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { cancelOrder } = queryApi.endpoints;

  startListening({
    matcher: cancelOrder.matchRejected,
    effect({ payload: error, meta }, { dispatch }) {
      const rejection = fieldAt(error, 'data', 'data');
      if (fieldAt(rejection, 'code') !== ECancelOrderDSResponseErrorCode.OMS0051) return;
      const reported = getNormalizedOrderStatus({ orderStatus: textAt(rejection, 'orderStatus') });
      const status = reported ?? EOrderStatuses.PREPARING_FOOD;
      dispatch(slices.order.actions.changeOrderStatus({ orderId: meta.arg.originalArgs.orderId, status }));
    },
  });
};

/** An order turns out to be placed right after it was sent (`postOrder`), or later (`checkPendingOrder`). */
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
      if (order.discounts?.length) dispatch(refetchRewards(queryApi));
      // The ordered dishes were removed above, so all others belong to the customer's next order.
      const hasNextOrder = getState().bag.items.length > 0;
      // If the customer has opened checkout again, `isSent` is no longer true, and the inputs are for the next order.
      const isNextOrderSeen = hasNextOrder && !getState().checkout.isSent;
      const wereDishesRemoved = !isDeepEqual(getState().bag.items, itemsBefore);
      if (!isNextOrderSeen) dispatch(checkoutClearInputs());
      else if (wereDishesRemoved) dispatch(checkout.actions.clearSentTip());
      if (!hasNextOrder) dispatch(tally.actions.cleanTallyResponse());
      if (!config.orderV4) return;
      const isTimeUsed = isSameInstant(getState().checkout.fulfillmentTime, orderData.requestedDateTime);
      if (config.shouldSetFulfillmentTimeToASAP && isTimeUsed) {
        dispatch(setFulfillmentTimeAction(ASAP, { shouldSkipTimeValidation: true }));
      }
      dispatch(hasNextOrder ? payment.actions.clearSentGiftCards() : payment.actions.clearGiftCardState());
    },
  });

  // Keep this listener below the one above, so that it also saves that listener's changes.
  startListening({
    actionCreator: orderParseSuccess,
    async effect(_action, { dispatch }) {
      // Save at once, or a restarted app could tell the customer a second time that this order was placed.
      await dispatch(saveState());
    },
  });

  startListening({
    matcher: postOrder.matchRejected,
    effect(_action, { dispatch }) {
      dispatch(payment.actions.deletePaymentSession());
    },
  });

  // After a sign-out, remove an unconfirmed order's dishes from the bag, because they could be ordered twice.
  startListening({
    actionCreator: clearAllOrders,
    async effect(_action, { dispatch, getOriginalState, getState }) {
      const { pending } = getOriginalState().order;
      const wasSending = coreSelect.order.paymentStage(getOriginalState()) === 'sending';
      await dispatch(waitForPaymentToEnd());
      const { isSuccess, error } = submission(getState());
      const isSettled = wasSending && (isSuccess || provesNotPlaced(error));
      // A placed order's dishes have already left the bag, and a failed order's dishes must stay there.
      if (pending && !isSettled) dispatch(bag.actions.removeOrderedItems({ products: pending.orderData.products }));
    },
  });
};

export const coreOrderListeners = [
  addEndedOrdersListener,
  addCoreCancelOrderListeners,
  addPlacedOrderListeners,
  addCorePostOrderListeners,
];
