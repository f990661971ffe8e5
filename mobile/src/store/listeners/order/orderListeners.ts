import type { ListenerRegistrar } from '@corvane/core';
import { addCancelOrderFailureListener } from './cancellation';
import { addCheckInWithMultipleOrdersListener, addPostOrderCheckInListener } from './checkIn';
import { addParsedOrderListener, addPostOrderSuccessListener } from './orderSuccess';
import { addPartnerOffersListener } from './partnerOffers';
import { addPostOrderGCReloadListener, addPostOrderInitiateListener } from './submission';
import {
  addOrderParseFailureListener,
  addPostOrderFailureListener,
  addSubmitRequestFailureListener,
} from './submissionFailure';
import { addUnfinishedOrderListener } from './unfinishedOrder';

export const orderListeners: ListenerRegistrar[] = [
  addCancelOrderFailureListener,
  addPostOrderCheckInListener,
  addPostOrderInitiateListener,
  addSubmitRequestFailureListener,
  addParsedOrderListener,
  addOrderParseFailureListener,
  addPostOrderSuccessListener,
  addPostOrderFailureListener,
  addPartnerOffersListener,
  addCheckInWithMultipleOrdersListener,
  addPostOrderGCReloadListener,
  addUnfinishedOrderListener,
];
