/*
 * Defines two small slices, one for flags about the app's start and onboarding, the other for the
 * update banner. Their reducers mostly store the payload as it is.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { completeInitialLaunch } from '../actions/auth';
import { type AppSliceState, appInitialState, appUpdateBannerInitialState } from '../state/app';

export const appSlice = createSlice({
  name: 'app',
  initialState: appInitialState,
  reducers: {
    // Merges the payload into `geolocation`, so settings that it lacks keep their values.
    setDontAskForLocation(state, { payload }: PayloadAction<Partial<AppSliceState['geolocation']>>) {
      Object.assign(state.geolocation, payload);
    },
    setShowHeadsUpModal(state, { payload }: PayloadAction<boolean>) {
      // The state holds the opposite of the payload: `true` asks for the modal, so
      // `headsUpModalHidden` becomes false.
      state.headsUpModalHidden = !payload;
    },
    setShowOnboarding(state, { payload }: PayloadAction<boolean>) {
      state.showOnboarding = payload;
    },
    setIsOnboardingShown(state, { payload }: PayloadAction<boolean>) {
      state.isOnboardingShown = payload;
    },
    setSkipNamesForm(state, { payload }: PayloadAction<boolean>) {
      state.skipNamesForm = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(completeInitialLaunch, (state) => {
      // No reducer in this slice sets the flag back to true.
      state.isFirstAppStart = false;
    }),
});

export const appUpdateBannerSlice = createSlice({
  name: 'appUpdateBanner',
  initialState: appUpdateBannerInitialState,
  reducers: {
    dismissUpdateBanner(state) {
      state.isUpdateBannerDismissed = true;
    },
  },
});
