import { createAction } from '@reduxjs/toolkit';
import type { EPaymentType } from '../../domain/enums/payments';
import type { ApiError } from '../../domain/records/apiError';
import type { OrderSubmitMeta, PendingOrder, PlacedOrder } from '../../domain/records/order';
import type { PaymentCard } from '../../domain/records/wallet';

// Each constant is the `type` of the action with the same name.
export const CLEAR_ALL_ORDERS = 'order/clearAllOrders';
export const CLEAR_FULFILLED_ORDERS = 'order/clearFulfilledOrders';
export const ORDER_PARSE_ERROR = 'order/orderParseError';
export const ORDER_PARSE_SUCCESS = 'order/orderParseSuccess';
export const ORDER_INITIAL_REQUEST_ERROR = 'order/orderInitialRequestError';
export const CHECK_IN_WITH_MULTIPLE_ORDERS = 'order/checkInWithMultipleOrders';
export const INITIATE_POST_ORDER_REQUEST = 'order/initiatePostOrderRequest';
export const INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD = 'order/initiatePostOrderWithSavedCreditCard';
export const INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD = 'order/initiatePostOrderWithReloadGiftCard';

/** Also deletes the pending order. */
export const clearAllOrders = createAction(CLEAR_ALL_ORDERS);
export const clearFulfilledOrders = createAction(CLEAR_FULFILLED_ORDERS);
/** Sends the order that `startPayment` has stored. `timestamp` is when the customer pressed the pay button. */
export const initiatePostOrderRequest = createAction<{ timestamp: number }>(INITIATE_POST_ORDER_REQUEST);
export const initiatePostOrderWithSavedCreditCard = createAction<{ card: PaymentCard; timestamp: number }>(
  INITIATE_POST_ORDER_WITH_SAVED_CREDIT_CARD,
);
/** Sends the order after a gift card's top-up. Sends nothing if the card's balance hasn't risen. */
export const initiatePostOrderWithReloadGiftCard = createAction<{
  timestamp: number;
  giftCardToReload: { cardNumber?: string; cardBalance: number };
  reloadPaymentMethod: EPaymentType;
}>(INITIATE_POST_ORDER_WITH_RELOAD_GIFT_CARD);
/** From now on, the order is pending: the app doesn't know yet whether it was placed. */
export const orderAboutToBeSent = createAction<PendingOrder>('order/aboutToBeSent');
/** Dispatched for an order that was due hours ago, so that the customer can order again. */
export const pendingOrderGivenUp = createAction<PendingOrder>('order/givenUp');
/** "Initial", because other requests may follow, to check whether the order was placed anyway. */
export const orderInitialRequestError = createAction<OrderSubmitMeta & { err: ApiError }>(ORDER_INITIAL_REQUEST_ERROR);
/** Dispatched when a response proves that an order was placed, perhaps long after the order was sent. */
export const orderParseSuccess = createAction(ORDER_PARSE_SUCCESS, (placed: PlacedOrder) => ({
  payload: { ...placed, correlationId: placed.tallyOriginal.idempotentId ?? '' },
}));
/** Dispatched when an order was handed over or cancelled. The stored points then count as outdated. */
export const ordersEnded = createAction('order/ended');
/** The app can't complete the order's record, so `postOrder` fails, although the order was placed. */
export const orderParseError = createAction<OrderSubmitMeta>(ORDER_PARSE_ERROR);
/** Pass one id even if the customer collects several orders, because the app finds the others. */
export const checkInWithMultipleOrders = createAction<{ orderId: string }>(CHECK_IN_WITH_MULTIPLE_ORDERS);
