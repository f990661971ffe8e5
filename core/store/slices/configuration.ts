import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { applicationConfigInitialState } from '../state/applicationConfig';
import { type RemoteConfigState, remoteConfigInitialState } from '../state/remoteConfig';
import { getLoadedAt } from './getLoadedAt';

export const createApplicationConfigSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'applicationConfig',
    initialState: applicationConfigInitialState,
    reducers: {},
    extraReducers: (builder) =>
      builder.addMatcher(endpoints.getAppVersion.matchFulfilled, (state, action) => ({
        ...state,
        ...action.payload,
        // Start from the defaults, or a setting that the back end no longer sends would keep its old value.
        config: { ...applicationConfigInitialState.config, ...action.payload.config },
        loadedAt: getLoadedAt(action),
      })),
  });

export const remoteConfig = createSlice({
  name: 'remoteConfig',
  initialState: remoteConfigInitialState,
  reducers: {
    setRemoteConfig(state, { payload }: PayloadAction<RemoteConfigState>) {
      Object.assign(state, payload);
    },
  },
});
