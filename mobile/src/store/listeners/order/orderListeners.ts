import type { ListenerRegistrar } from '@corvane/core';
import { addCancelOrderListeners } from './cancellation';
import { addCheckInWithMultipleOrdersListener, addPostOrderCheckInListener } from './checkIn';
import { addInterruptedReloadListener } from './interruptedReload';
import { addPostOrderSuccessListener } from './orderSuccess';
import { addPostOrderForRoktListener } from './partnerOffers';
import { addRefusedPaymentListener } from './refusedPayment';
import { addStayInCheckoutListener } from './stayInCheckout';
import { addPostOrderGCReloadListener, addPostOrderInitiateListener } from './submission';
import {
  addPostOrderFailureListener,
  addPostOrderInitialRequestErrorListener,
  addPostOrderParseErrorListener,
} from './submissionFailure';
import { addUnfinishedOrderListener } from './unfinishedOrder';

export const orderListeners: ListenerRegistrar[] = [
  addCancelOrderListeners,
  addPostOrderCheckInListener,
  addPostOrderInitiateListener,
  addPostOrderInitialRequestErrorListener,
  addPostOrderParseErrorListener,
  addPostOrderSuccessListener,
  addPostOrderFailureListener,
  addRefusedPaymentListener,
  addStayInCheckoutListener,
  addPostOrderForRoktListener,
  addCheckInWithMultipleOrdersListener,
  addPostOrderGCReloadListener,
  addInterruptedReloadListener,
  addUnfinishedOrderListener,
];
