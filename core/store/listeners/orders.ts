import type { CoreApi } from '../../api/createCoreApi';
import { ASAP } from '../../domain/constants/fulfillment';
import { ECancelOrderDSResponseErrorCode, EOrderStatuses } from '../../domain/enums/orders';
import { getNormalizedOrderStatus } from '../../rules/orders/orderStatus';
import { fieldAt, textAt } from '../../rules/values/isRecord';
import { coreSelect } from '../../select/coreSelect';
import { setFulfillmentTimeAction } from '../actions/checkout';
import { clearAllOrders } from '../actions/order';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import { isPending } from '../state/order';

/** Forced, because the cached list still shows the offers as they were before the order. */
const reloadRewards = ({ endpoints }: CoreApi) =>
  endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true });

const addCoreCancelOrderListeners: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { cancelOrder } = queryApi.endpoints;

  startListening({
    matcher: cancelOrder.matchFulfilled,
    effect({ meta }, { dispatch, getState }) {
      const order = coreSelect.order.byId(meta.arg.originalArgs.orderId)(getState());
      if (order?.discounts?.length) dispatch(reloadRewards(queryApi));
    },
  });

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

const addCorePostOrderListeners: ListenerRegistrar = (startListening, config, slices, queryApi) => {
  const { bag, checkout, payment, suggestedSell, tally } = slices;
  const { postOrder, resumeOrder } = queryApi.endpoints;

  startListening({
    matcher: postOrder.matchFulfilled,
    effect({ meta }, { dispatch }) {
      const { body, basis } = meta.arg.originalArgs;
      dispatch(bag.actions.removeOrdered(body.orderData));
      dispatch(suggestedSell.actions.saveCorrelationId(textAt(meta.baseQueryMeta, 'correlationId')));
      if (basis.discounts.length > 0) dispatch(reloadRewards(queryApi));
      dispatch(bag.actions.checkoutClearInputs());
      dispatch(checkout.actions.clearTips());
      dispatch(tally.actions.cleanTallyResponse());
      if (!config.orderV4) return;
      if (config.shouldSetFulfillmentTimeToASAP) {
        dispatch(setFulfillmentTimeAction(ASAP, { shouldSkipTimeValidation: true }));
      }
      dispatch(payment.actions.clearGiftCardState());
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
    async effect(_action, { dispatch, getOriginalState }) {
      const { pending } = getOriginalState().order;
      const calls = dispatch(queryApi.api.util.getRunningMutationsThunk());
      const submission = await calls.find(({ arg }) => arg.endpointName === 'postOrder');
      const isOpen = !submission || textAt(submission.error, 'status') === 'FETCH_ERROR';
      // The submission had to ask for this order first, and has found it.
      const wasFound = !!fieldAt(submission?.error, 'data', 'earlierOrderId');
      if (pending && (isOpen || wasFound)) dispatch(bag.actions.removeOrdered(pending.orderData));
    },
  });

  startListening({
    matcher: resumeOrder.matchFulfilled,
    effect({ payload: order, meta }, { dispatch, getOriginalState }) {
      const pending = meta.arg.originalArgs;
      if (!order || !isPending(getOriginalState().order, pending)) return;
      dispatch(bag.actions.removeOrdered(pending.orderData));
      dispatch(bag.actions.clearOffersAction());
      dispatch(bag.actions.checkoutClearInputs());
      dispatch(checkout.actions.clearTips());
      dispatch(tally.actions.cleanTallyResponse());
      if (order.discounts?.length) dispatch(reloadRewards(queryApi));
    },
  });
};

export const coreOrderListeners = [addCoreCancelOrderListeners, addCorePostOrderListeners];
