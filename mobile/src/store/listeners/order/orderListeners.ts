import { type ListenerRegistrar, orderInitialRequestError, orderParseError, orderParseSuccess } from '@corvane/core';
import { addCancelOrderListeners } from './cancellation';
import { addCheckInWithMultipleOrdersListener, addPostOrderCheckInListener } from './checkIn';
import { addPostOrderSuccessListener, createParseOrderSuccessEffect } from './orderSuccess';
import { addPostOrderForRoktListener } from './partnerOffers';
import { addPostOrderGCReloadListener, addPostOrderInitiateListener } from './submission';
import {
  createParseOrderErrorEffect,
  createPostOrderErrorEffect,
  createPostOrderInitialRequestErrorEffect,
} from './submissionFailure';
import { addUnfinishedOrderListener } from './unfinishedOrder';

const addPostOrderInitialRequestErrorListener: ListenerRegistrar = (startListening) =>
  startListening({ actionCreator: orderInitialRequestError, effect: createPostOrderInitialRequestErrorEffect() });

const addPostOrderParseListener: ListenerRegistrar = (startListening, _config, slices) => {
  startListening({ actionCreator: orderParseSuccess, effect: createParseOrderSuccessEffect(slices) });
  startListening({ actionCreator: orderParseError, effect: createParseOrderErrorEffect() });
};

const addPostOrderFailureListener: ListenerRegistrar = (startListening, _config, slices, { endpoints }) =>
  startListening({ matcher: endpoints.postOrder.matchRejected, effect: createPostOrderErrorEffect(slices) });

export const orderListeners = [
  addCancelOrderListeners,
  addPostOrderCheckInListener,
  addPostOrderInitiateListener,
  addPostOrderInitialRequestErrorListener,
  addPostOrderParseListener,
  addPostOrderSuccessListener,
  addPostOrderFailureListener,
  addPostOrderForRoktListener,
  addCheckInWithMultipleOrdersListener,
  addPostOrderGCReloadListener,
  addUnfinishedOrderListener,
];
