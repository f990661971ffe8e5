import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { orderCancelledStatusSet, orderFulfilledStatusSet } from '../../domain/constants/orderStatusSets';
import { EOrderStatuses } from '../../domain/enums/orders';
import type { OrderRecord } from '../../domain/records/order';
import { provesNotPlaced } from '../../rules/errors/orderErrors';
import { completeOrderLines } from '../../rules/orders/completeOrderLines';
import { haveSameOrderNumber, isSameOrder } from '../../rules/orders/isSameOrder';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import { clearAllOrders, clearFulfilledOrders, orderAboutToBeSent, orderParseSuccess } from '../actions/order';
import { isStillPending, type OrderState, orderFulfilledToClearStatusSet, orderInitialState } from '../state/order';

const DAY_MS = 24 * 60 * 60 * 1000;

/** Returns the orders to keep although the loaded history doesn't contain them. */
const missingInHistory = (knownOrders: OrderRecord[], history: OrderRecord[], now: number) =>
  knownOrders.filter((order) => {
    const { timestamp, guest } = order;
    // The history can lack new orders for some time, and doesn't always contain guests' orders.
    const isKept = timestamp && (guest || now - timestamp < DAY_MS);
    return isKept && !history.some((past) => isSameOrder(order, past));
  });

/** Both lists, and the result, begin with the latest order. */
function mergeByTime(placedHere: OrderRecord[], history: OrderRecord[]) {
  const isLater = ({ created = '' }: OrderRecord, { timestamp = 0 }: OrderRecord) => Date.parse(created) > timestamp;
  return placedHere.reduceRight((all, order) => {
    const later = all.filter((past) => isLater(past, order));
    return [...later, order, ...all.filter((past) => !isLater(past, order))];
  }, history);
}

/** Reuses the old record of each unchanged order, so that the list of orders doesn't render it again. */
const keepUnchanged = (knownOrders: OrderRecord[], history: OrderRecord[]) =>
  history.map((order) => {
    const known = knownOrders.find((other) => haveSameOrderNumber(order, other));
    return known && isDeepEqual(known, order) ? known : order;
  });

function setOrderStatus(order: OrderRecord, status: EOrderStatuses) {
  order.orderStatus = status;
  // When the order is over, delete a guest's contact details. A member's are deleted at the sign-out.
  const isOver = orderFulfilledStatusSet.has(status) || orderCancelledStatusSet.has(status);
  if (isOver && order.guest) order.guest = {};
}

function setStatus({ orders }: OrderState, confirmationNumber: string, status: EOrderStatuses) {
  for (const order of orders) {
    if (order.confirmationNumber === confirmationNumber) setOrderStatus(order, status);
  }
}

function addPlacedOrder(state: OrderState, order: OrderRecord) {
  // The loaded history may already contain this order.
  state.orders = [order, ...state.orders.filter((known) => !isSameOrder(order, known))];
  state.totalElements = state.orders.length;
}

export const createOrderSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'order',
    initialState: orderInitialState,
    reducers: {
      changeOrderStatus(state, { payload }: PayloadAction<{ orderId: string; status: EOrderStatuses }>) {
        setStatus(state, payload.orderId, payload.status);
      },
      checkInOffline(state, { payload }: PayloadAction<{ orderId: string }>) {
        state.checkedInOffline[payload.orderId] = null;
      },
      setStartedPayment(state, { payload }: PayloadAction<OrderState['paymentUnderWay']>) {
        state.paymentUnderWay = payload;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(clearAllOrders, () => orderInitialState)
        .addCase(clearFulfilledOrders, (state) => {
          const kept = state.orders.filter(({ orderStatus }) => !orderFulfilledToClearStatusSet.has(orderStatus));
          state.totalElements -= state.orders.length - kept.length;
          state.orders = kept;
        })
        .addCase(orderAboutToBeSent, (state, { payload }) => {
          state.pending = payload;
          delete state.paymentUnderWay;
        })
        .addCase(orderParseSuccess, (state, { payload: { order, hasSessionEnded } }) => {
          if (!hasSessionEnded) addPlacedOrder(state, order);
          delete state.pending;
          delete state.paymentUnderWay;
        })
        .addMatcher(endpoints.checkPendingOrder.matchFulfilled, (state, { payload: order, meta }) => {
          if (!order && isStillPending(state, meta.arg.originalArgs)) delete state.pending;
        })
        .addMatcher(endpoints.postOrder.matchRejected, (state, { payload: error }) => {
          if (provesNotPlaced(error)) delete state.pending;
        })
        .addMatcher(endpoints.getOrders.matchFulfilled, (state, { payload, meta }) => {
          const { orders, totalElements, totalPages, page } = payload;
          const knownOrders = (original(state) ?? state).orders;
          state.orders = mergeByTime(
            missingInHistory(knownOrders, orders, meta.fulfilledTimeStamp),
            keepUnchanged(knownOrders, orders),
          );
          state.totalElements = totalElements;
          state.totalPages = totalPages;
          state.page = page;
        })
        .addMatcher(endpoints.loadMoreOrders.matchFulfilled, (state, { payload }) => {
          // Each new order shifts the history's pages, so the next page can repeat orders.
          const older = payload.orders?.filter(
            (order) => !state.orders.some((known) => haveSameOrderNumber(order, known)),
          );
          const placedHere = state.orders.filter(({ timestamp }) => timestamp);
          const history = state.orders.filter(({ timestamp }) => !timestamp);
          state.orders = mergeByTime(placedHere, [...history, ...(older ?? [])]);
          state.page = payload.page ?? state.page;
          state.totalPages = payload.totalPages ?? state.totalPages;
        })
        .addMatcher(endpoints.getOrderInfo.matchFulfilled, (state, { payload }) => {
          const [order, ...copies] = state.orders.filter(({ orderId }) => orderId === payload.id);
          if (!order) return;
          order.items = completeOrderLines(payload.items, order.items);
          // The response can be older than the cancellation, so a cancelled order keeps its status.
          const isCancelled = orderCancelledStatusSet.has(order.orderStatus);
          if (payload.orderStatus && !isCancelled) setOrderStatus(order, payload.orderStatus);
          if (copies.length > 0) state.orders = state.orders.filter((known) => !copies.includes(known));
        })
        .addMatcher(endpoints.cancelOrder.matchFulfilled, (state, { payload }) => {
          setStatus(state, payload.orderId, payload.order?.status ?? EOrderStatuses.CANCELLED);
        })
        .addMatcher(endpoints.postOrderCheckIn.matchFulfilled, (state, { payload }) => {
          state.checkedInOffline[payload.orderId] = payload.stallNumber;
        }),
  });
