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

/** If a customer has signed out during a payment, the next customer could use the gift cards. So remove them. */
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

const addGuestRewardsListener: ListenerRegistrar = (startListening, config, _slices, { endpoints }) => {
  if (!config.shouldFetchGuestRewardsOnLogout) return;
  startListening({
    actionCreator: logoutSuccess,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true }));
    },
  });
};

export const coreAuthListeners = [addAuthInitListener, addGiftCardsListener, addGuestRewardsListener];

export const addGetUserInfoListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: getUserInfoAction,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserInfo.initiate(undefined, { subscribe: false }));
    },
  });
