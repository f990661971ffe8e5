import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { ApiError } from '../../domain/records/apiError';
import type { OrderSubmitMeta, PendingOrder, PlacedOrder } from '../../domain/records/order';
import type { PaymentCard } from '../../domain/records/wallet';

// Each constant is the `type` of the action with the same name, such as `clearAllOrders`.
export const CLEAR_ALL_ORDERS = 'order/clearAllOrders';
export const CLEAR_FULFILLED_ORDERS = 'order/clearFulfilledOrders';
export const ORDER_PARSE_ERROR = 'order/orderParseError';
export const ORDER_PARSE_SUCCESS = 'order/orderParseSuccess';
export const ORDER_INITIAL_REQUEST_ERROR = 'order/orderInitialRequestError';
export const CHECK_IN_WITH_MULTIPLE_ORDERS = 'order/checkInWithMultipleOrders';
export const INITIATE_POST_ORDER_REQUEST = 'order/initiatePostOrderRequest';
export const INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD = 'order/initiatePostOrderWithSavedCreditCard';
export const INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD = 'order/initiatePostOrderWithReloadGiftCard';

/** Deletes all orders from the state, also the pending one. Dispatched at a sign-out. */
export const clearAllOrders = createAction(CLEAR_ALL_ORDERS);
/** Deletes the orders with the status `FULFILLED` from the state. */
export const clearFulfilledOrders = createAction(CLEAR_FULFILLED_ORDERS);
/** Sends the order that the customer has approved. `timestamp` is when they pressed the pay button. */
export const initiatePostOrderRequest = createAction<{ timestamp: number }>(INITIATE_POST_ORDER_REQUEST);
/** Pays with a saved card, and sends the order. */
export const initiatePostOrderWithSavedCreditCard = createAction<{ card: PaymentCard; timestamp: number }>(
  INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD,
);
/** Sends the order after a gift card was topped up. Does nothing if the card's balance hasn't risen. */
export const initiatePostOrderWithReloadGiftCard = createAction<{
  timestamp: number;
  giftCardToReload: { cardNumber?: string; cardBalance: number };
  reloadPaymentMethod: EPaymentType;
}>(INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD);
/** Dispatched right before an order is sent. The order is then pending until the app knows whether it was placed. */
export const orderAboutToBeSent = createAction<PendingOrder>('order/aboutToBeSent');
/**
 * Dispatched when the app stops checking whether the pending order was placed, because its food was due hours ago. The
 * customer can then send another order.
 */
export const pendingOrderGivenUp = createAction<PendingOrder>('order/givenUp');
/** Dispatched if the submit request has failed. The order may have been placed all the same. */
export const orderInitialRequestError = createAction<OrderSubmitMeta & { err: ApiError }>(ORDER_INITIAL_REQUEST_ERROR);
/**
 * Dispatched when the app learns that an order was placed, even if this is much later. To do something after an order,
 * listen to this action.
 */
export const orderParseSuccess = createAction(ORDER_PARSE_SUCCESS, (placed: PlacedOrder) => ({
  payload: { ...placed, correlationId: placed.tallyOriginal.idempotentId ?? '' },
}));
/** Dispatched when orders that were in progress have been handed over or canceled. */
export const ordersEnded = createAction('order/ended');
/** Dispatched if an order was placed, but an error occurred while the app completed the order's data. */
export const orderParseError = createAction<OrderSubmitMeta>(ORDER_PARSE_ERROR);
/** Starts the check-in for an order. If other orders can be collected with it, the customer can include them. */
export const checkInWithMultipleOrders = createAction<{ orderId: string }>(CHECK_IN_WITH_MULTIPLE_ORDERS);
