import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import {
  globalAlertBannerState,
  headerAlertBannerState,
  type PromoCodeAlert,
  promotionBannerInitialState,
} from '../state/content';

export const createPromotionBannerSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'promotionBanner',
    initialState: promotionBannerInitialState,
    reducers: {},
    extraReducers: (builder) =>
      builder.addMatcher(
        endpoints.getPromotionBanner.matchFulfilled,
        (_state, { payload }) => payload ?? promotionBannerInitialState,
      ),
  });

export const createGlobalAlertBannerSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'globalAlertBanner',
    initialState: globalAlertBannerState,
    reducers: {
      showGlobalAlertBanner(state, { payload }: PayloadAction<boolean>) {
        state.showGlobalAlertBanner = payload;
      },
    },
    extraReducers: (builder) =>
      builder.addMatcher(endpoints.getAlertBanner.matchFulfilled, (state, { payload }) => {
        const { showGlobalAlertBanner, text } = state;
        Object.assign(state, payload);
        // One that the customer has closed comes back only with another text.
        state.showGlobalAlertBanner = state.text === text ? showGlobalAlertBanner : !!state.text;
      }),
  });

export const headerAlertBannerSlice = createSlice({
  name: 'headerAlertBanner',
  initialState: headerAlertBannerState,
  reducers: {
    setHeaderAlertReason(state, { payload }: PayloadAction<PromoCodeAlert | undefined>) {
      state.reason = payload;
    },
  },
});
