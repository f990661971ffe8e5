import type { CoreApi } from '../../api/createCoreApi';
import { ASAP } from '../../domain/constants/fulfillment';
import { ECancelOrderDSResponseErrorCode, EOrderStatuses } from '../../domain/enums/orders';
import { fieldAt, textAt } from '../../rules/values/isRecord';
import { coreSelect } from '../../select/coreSelect';
import { setFulfillmentTimeAction } from '../actions/checkout';
import type { ListenerRegistrar } from '../ListenerRegistrar';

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
      const reported = Object.values(EOrderStatuses).find((status) => status === fieldAt(refusal, 'orderStatus'));
      const status = reported ?? EOrderStatuses.PREPARING_FOOD;
      dispatch(slices.order.actions.changeOrderStatus({ orderId: meta.arg.originalArgs.orderId, status }));
    },
  });
};

const createPostOrderListeners: ListenerRegistrar = (startListening, config, slices, queryApi) => {
  const { bag, checkout, payment, suggestedSell, tally } = slices;
  const { postOrder, resumeOrder } = queryApi.endpoints;

  startListening({
    matcher: postOrder.matchFulfilled,
    effect({ meta }, { dispatch, getState }) {
      const hadDiscounts = coreSelect.tally.offersDiscountsExtended(getState()).length > 0;
      dispatch(bag.actions.clearBag());
      dispatch(suggestedSell.actions.saveCorrelationId(textAt(meta.baseQueryMeta, 'correlationId')));
      if (hadDiscounts) dispatch(reloadRewards(queryApi));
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
    effect({ payload: error }, { dispatch }) {
      dispatch(payment.actions.deletePaymentSession());
      // Without an answer the order may have been placed; an empty bag keeps it from being placed twice.
      if (error?.status === 'FETCH_ERROR' && !error.isUnsent) dispatch(bag.actions.clearBag());
    },
  });

  startListening({
    matcher: resumeOrder.matchFulfilled,
    effect({ payload: order }, { dispatch }) {
      if (!order) return;
      dispatch(bag.actions.clearBag());
      dispatch(bag.actions.clearOffersAction());
      dispatch(bag.actions.checkoutClearInputs());
      dispatch(checkout.actions.clearTips());
      dispatch(tally.actions.cleanTallyResponse());
      if (order.discounts?.length) dispatch(reloadRewards(queryApi));
    },
  });

  startListening({
    matcher: resumeOrder.matchRejected,
    effect({ payload: error }, { dispatch }) {
      if (error?.status === 'FETCH_ERROR') dispatch(bag.actions.clearBag());
    },
  });
};

export const coreOrderListeners = [addCoreCancelOrderListeners, createPostOrderListeners];
