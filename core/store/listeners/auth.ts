import { authInit, logoutSuccess } from '../actions/auth';
import { getUserInfoAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const addAuthInitListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: authInit,
    effect({ payload }, { dispatch }) {
      dispatch(endpoints.getAuth.initiate(payload));
    },
  });

/** Where guests have rewards too, theirs take the place of the customer's. */
const addGuestRewardsListener: ListenerRegistrar = (startListening, config, _slices, { endpoints }) => {
  if (!config.shouldFetchGuestRewardsOnLogout) return;
  startListening({
    actionCreator: logoutSuccess,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserRewards.initiate(undefined, { subscribe: false, forceRefetch: true }));
    },
  });
};

export const coreAuthListeners = [addAuthInitListener, addGuestRewardsListener];

export const addGetUserInfoListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: getUserInfoAction,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserInfo.initiate(undefined, { subscribe: false }));
    },
  });
