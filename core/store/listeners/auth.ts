import { authInit } from '../actions/auth';
import { getUserInfoAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const addAuthInitListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: authInit,
    effect({ payload }, { dispatch }) {
      dispatch(endpoints.getAuth.initiate(payload));
    },
  });

export const coreAuthListeners = [addAuthInitListener];

export const addGetUserInfoListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: getUserInfoAction,
    effect(_action, { dispatch }) {
      dispatch(endpoints.getUserInfo.initiate(undefined, { subscribe: false }));
    },
  });
