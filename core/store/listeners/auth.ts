import { EAuthFixedCacheKey } from '../../domain/enums/requestCache';
import { isBeingPaid } from '../../select/order';
import { authInit, logoutSuccess } from '../actions/auth';
import { getUserInfoAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import { waitForPaymentToEnd } from '../waitForPaymentToEnd';

const addAuthInitListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: authInit,
    effect({ payload }, { dispatch }) {
      dispatch(endpoints.getAuth.initiate(payload, { fixedCacheKey: EAuthFixedCacheKey.DEFAULT }));
    },
  });

/**
 * Removes the gift cards after a payment if the customer has signed out during the payment. Otherwise, the next
 * customer could use the cards.
 */
const addGiftCardsListener: ListenerRegistrar = (startListening, _config, { payment }) =>
  startListening({
    actionCreator: logoutSuccess,
    async effect(_action, { dispatch, getOriginalState }) {
      // If no payment was running, the sign-out itself has already removed the gift cards.
      if (!isBeingPaid(getOriginalState())) return;
      await dispatch(waitForPaymentToEnd());
      dispatch(payment.actions.clearGiftCardState());
    },
  });

/**
 * After a sign-out, loads the rewards that guests can use. Does nothing for brands without
 * `shouldFetchGuestRewardsOnLogout`.
 */
const addGuestRewardsListener: ListenerRegistrar = (startListening, config, _slices, { endpoints }) => {
  if (!config.shouldFetchGuestRewardsOnLogout) return;
  startListening({
    actionCreator: logoutSuccess,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true }));
    },
  });
};

/** The listeners that run at a sign-in (`authInit`) or a sign-out (`logoutSuccess`). */
export const coreAuthListeners = [addAuthInitListener, addGiftCardsListener, addGuestRewardsListener];

export const addGetUserInfoListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: getUserInfoAction,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserInfo.initiate(undefined, { subscribe: false }));
    },
  });
