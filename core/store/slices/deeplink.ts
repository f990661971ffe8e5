import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type DeepLinkData, type DeepLinkError, deeplinkInitialState } from '../state/deeplink';

export const deeplinkSlice = createSlice({
  name: 'deeplink',
  initialState: deeplinkInitialState,
  reducers: {
    setDeeplinkData(state, { payload }: PayloadAction<DeepLinkData>) {
      state.deeplinkParams = payload;
      state.clickedDeeplink = true;
      state.isDeeplinkEmpty = false;
    },
    setDeeplinkError(state, { payload }: PayloadAction<DeepLinkError>) {
      state.deepLinkError = payload;
      state.isDeeplinkEmpty = true;
    },
    dropDeeplinkPage(state) {
      state.deeplinkParams.opensNoPage = true;
    },
    setDeeplinkEmpty(state) {
      state.isDeeplinkEmpty = true;
    },
  },
});
