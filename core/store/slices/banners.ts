import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import {
  globalAlertBannerState,
  headerAlertBannerState,
  type PromoCodeAlert,
  promotionBannerInitialState,
} from '../state/content';

/** Stores the text of the promotion banner. The app never shows this text, but the core exports a selector for it. */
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

/** Stores the alert banner from the content system, and whether the customer has closed it. */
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
        // If editors have hidden the banner, delete its text. The code below hides a banner without text.
        if (payload.showGlobalAlertBanner === false) alert.text = '';
        // If this text is already in the state, don't open the banner again, because the customer may have closed it.
        alert.showGlobalAlertBanner = alert.text === state.text ? state.showGlobalAlertBanner : !!alert.text;
        return alert;
      }),
  });

/** Stores which alert the bag must show about the promo code. The alert is a modal, although the name says banner. */
export const headerAlertBannerSlice = createSlice({
  name: 'headerAlertBanner',
  initialState: headerAlertBannerState,
  reducers: {
    setHeaderAlertReason(state, { payload }: PayloadAction<PromoCodeAlert | undefined>) {
      state.reason = payload;
    },
  },
});
