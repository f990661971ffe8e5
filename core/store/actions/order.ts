import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { ApiError } from '../../domain/records/apiError';
import type { OrderSubmitMeta, PendingOrder, PlacedOrder } from '../../domain/records/order';
import type { PaymentCard } from '../../domain/records/wallet';

// Each constant is the `type` of the action with the same name. See the action for the constant's meaning.
export const CLEAR_ALL_ORDERS = 'order/clearAllOrders';
export const CLEAR_FULFILLED_ORDERS = 'order/clearFulfilledOrders';
/** The `type` of `orderParseError`, which is dispatched if the app fails to process a placed order's data. */
export const ORDER_PARSE_ERROR = 'order/orderParseError';
/** The `type` of `orderParseSuccess`, which is dispatched when a parsed response proves that an order was placed. */
export const ORDER_PARSE_SUCCESS = 'order/orderParseSuccess';
/** The `type` of `orderInitialRequestError`, which is dispatched if the request that sends an order has failed. */
export const ORDER_INITIAL_REQUEST_ERROR = 'order/orderInitialRequestError';
/** The `type` of `checkInWithMultipleOrders`, which starts the check-in for one or several orders. */
export const CHECK_IN_WITH_MULTIPLE_ORDERS = 'order/checkInWithMultipleOrders';
/** The `type` of `initiatePostOrderRequest`, which sends the order. "Post" stands for the HTTP method. */
export const INITIATE_POST_ORDER_REQUEST = 'order/initiatePostOrderRequest';
/** The `type` of `initiatePostOrderWithSavedCreditCard`, which pays with a saved card and sends the order. */
export const INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD = 'order/initiatePostOrderWithSavedCreditCard';
/**
 * The `type` of `initiatePostOrderWithReloadGiftCard`, which sends the order after a gift card was topped up. The
 * action itself doesn't top up the card.
 */
export const INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD = 'order/initiatePostOrderWithReloadGiftCard';

/** Deletes all orders from the state, also the pending one. Dispatched at a sign-out. */
export const clearAllOrders = createAction(CLEAR_ALL_ORDERS);
/** Deletes the orders with the status `FULFILLED` from the state. */
export const clearFulfilledOrders = createAction(CLEAR_FULFILLED_ORDERS);
/**
 * Sends the order that `startPayment` has stored, with the payment data from `state.payment`. `timestamp` is when the
 * customer pressed the pay button.
 */
export const initiatePostOrderRequest = createAction<{ timestamp: number }>(INITIATE_POST_ORDER_REQUEST);
/** Pays with a saved card, and sends the order. */
export const initiatePostOrderWithSavedCreditCard = createAction<{ card: PaymentCard; timestamp: number }>(
  INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD,
);
/**
 * Sends the order that a gift card pays for, after this card was topped up. Doesn't top up the card itself. If the
 * card's balance hasn't risen, sends nothing.
 */
export const initiatePostOrderWithReloadGiftCard = createAction<{
  timestamp: number;
  giftCardToReload: { cardNumber?: string; cardBalance: number };
  reloadPaymentMethod: EPaymentType;
}>(INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD);
/**
 * Dispatched right before an order is sent. The order is then pending: the app doesn't know yet whether it was placed.
 */
export const orderAboutToBeSent = createAction<PendingOrder>('order/aboutToBeSent');
/** Dispatched when the app gives up a pending order that was due hours ago. The customer can then order again. */
export const pendingOrderGivenUp = createAction<PendingOrder>('order/givenUp');
/**
 * Dispatched if the request that sends an order has failed. This request is called "initial", because others may
 * follow, to check whether the order was placed anyway.
 */
export const orderInitialRequestError = createAction<OrderSubmitMeta & { err: ApiError }>(ORDER_INITIAL_REQUEST_ERROR);
/**
 * Dispatched when the app has parsed a response that proves that an order was placed, perhaps long after sending the
 * order.
 */
export const orderParseSuccess = createAction(ORDER_PARSE_SUCCESS, (placed: PlacedOrder) => ({
  payload: { ...placed, correlationId: placed.tallyOriginal.idempotentId ?? '' },
}));
/**
 * Dispatched when the customer has received an order, or an order was cancelled. The stored points then count as
 * outdated.
 */
export const ordersEnded = createAction('order/ended');
/**
 * Dispatched if the app can't add details to a placed order's record, such as the restaurant. `postOrder` then fails,
 * although the order was placed.
 */
export const orderParseError = createAction<OrderSubmitMeta>(ORDER_PARSE_ERROR);
/**
 * Starts the check-in for an order. Pass one id even if the customer collects several orders, because the app finds the
 * others.
 */
export const checkInWithMultipleOrders = createAction<{ orderId: string }>(CHECK_IN_WITH_MULTIPLE_ORDERS);
