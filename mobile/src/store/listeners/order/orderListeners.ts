import type { ListenerRegistrar } from '@corvane/core';
import { addCancelOrderListeners } from './cancellation';
import { addCheckInWithMultipleOrdersListener, addPostOrderCheckInListener } from './checkIn';
import { addDeclinedPaymentListener } from './declinedPayment';
import { addInterruptedPaymentListener } from './interruptedPayment';
import { addPostOrderSuccessListener } from './orderSuccess';
import { addPostOrderForRoktListener } from './partnerOffers';
import { addPendingOrderListener } from './pendingOrder';
import { addStayInCheckoutListener } from './stayInCheckout';
import { addPostOrderGCReloadListener, addPostOrderInitiateListener } from './submission';
import {
  addPostOrderFailureListener,
  addPostOrderInitialRequestErrorListener,
  addPostOrderParseErrorListener,
} from './submissionFailure';

export const orderListeners: ListenerRegistrar[] = [
  addCancelOrderListeners,
  addPostOrderCheckInListener,
  addPostOrderInitiateListener,
  addPostOrderInitialRequestErrorListener,
  addPostOrderParseErrorListener,
  addPostOrderSuccessListener,
  addPostOrderFailureListener,
  addDeclinedPaymentListener,
  addStayInCheckoutListener,
  addPostOrderForRoktListener,
  addCheckInWithMultipleOrdersListener,
  addPostOrderGCReloadListener,
  addInterruptedPaymentListener,
  addPendingOrderListener,
];
