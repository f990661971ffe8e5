import {
  type CoreApi,
  type ListenerApi,
  type ListenerRegistrar,
  orderParseSuccess,
  type RootState,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { NOBIX_SPECIFIC_EVENTS } from '../../../config/features/analytics';
import { BRANDS_WITH_RELOAD_REWARDS_WHEN_NOT_CLEAR_LOCATION } from '../../../config/features/offers';
import { RE_REQUEST_ORDERS_ON_SUBMIT } from '../../../config/features/orders';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { subscribesWithThisOrder } from './emailSubscription';
import { sendCheckoutPurchaseEvent, sendConversionEvents, sendPurchaseEvent } from './purchaseEvents';

// These listeners never wait: right after them the core empties the bag and forgets its price.

export const addPostOrderParseListener: ListenerRegistrar = (startListening, _config, { userData }) =>
  startListening({
    actionCreator: orderParseSuccess,
    effect({ payload: submission }, { dispatch, getState }) {
      const state = getState();
      if (subscribesWithThisOrder(state)) dispatch(userData.actions.setEmailSubscribed(true));
      sendConversionEvents(submission, state);
      if (!isBrandIn(NOBIX_SPECIFIC_EVENTS)) sendCheckoutPurchaseEvent(submission, state);
    },
  });

const refreshesAfterOrder = (state: RootState) =>
  isBrandIn(RE_REQUEST_ORDERS_ON_SUBMIT) ||
  (isBrandIn(BRANDS_WITH_RELOAD_REWARDS_WHEN_NOT_CLEAR_LOCATION) &&
    !select.remoteConfig.enableClearLocationData(state) &&
    select.user.isLoggedIn(state));

function requestOrderHistory({ endpoints }: CoreApi, { dispatch, getState }: ListenerApi) {
  const state = getState();
  // A guest's history is empty, and would wipe the orders that this phone remembers.
  if (select.user.isLoggedIn(state)) dispatch(endpoints.getOrders.initiate(undefined, { track: false }));
  if (select.tally.offersDiscountsExtended(state).length > 0) {
    dispatch(endpoints.getUserRewards.initiate(undefined, AFRESH));
  }
}

export const addPostOrderSuccessListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({
    matcher: queryApi.endpoints.postOrder.matchFulfilled,
    effect(action, api) {
      const state = api.getState();
      if (refreshesAfterOrder(state)) requestOrderHistory(queryApi, api);
      if (isBrandIn(NOBIX_SPECIFIC_EVENTS)) sendPurchaseEvent(action, state);
    },
  });
