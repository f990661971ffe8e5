import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import {
  globalAlertBannerState,
  headerAlertBannerState,
  type PromoCodeAlert,
  promotionBannerInitialState,
} from '../state/content';

/** Unused, because the app never shows this text. */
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
        const alert = { ...globalAlertBannerState, showOnCheckout: true, ...payload };
        // If editors have hidden the banner, delete its text, because the next line hides a banner without text.
        if (payload.showGlobalAlertBanner === false) alert.text = '';
        // If the text hasn't changed, the banner stays open or closed, because the customer may have closed it.
        alert.showGlobalAlertBanner = alert.text === state.text ? state.showGlobalAlertBanner : !!alert.text;
        return alert;
      }),
  });

/** Which alert the bag must show about the promo code. Despite the name, the alert is a modal. */
export const headerAlertBannerSlice = createSlice({
  name: 'headerAlertBanner',
  initialState: headerAlertBannerState,
  reducers: {
    setHeaderAlertReason(state, { payload }: PayloadAction<PromoCodeAlert | undefined>) {
      state.reason = payload;
    },
  },
});
