import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { setStoreList } from '../actions/storeData';
import { searchLocationInitialState, storeDataInitialState } from '../state/storeData';
import { getLoadedAt } from './getLoadedAt';

export const createStoreListSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'storeData',
    initialState: storeDataInitialState,
    reducers: {
      clearLocationPromoInfo(state) {
        state.locationPromoInfo = [];
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(setStoreList, (state, { payload }) => {
          state.storeList = payload.storeList;
          state.center = payload.center;
          state.loadedAt = payload.loadedAt;
        })
        .addMatcher(endpoints.getStoreList.matchFulfilled, (state, action) => {
          const { lat, long } = action.meta.arg.originalArgs;
          state.storeList = action.payload.locations;
          state.center = lat && long ? { latitude: lat, longitude: long } : undefined;
          state.loadedAt = getLoadedAt(action);
        })
        .addMatcher(endpoints.getPlaceLocation.matchFulfilled, (state, action) => {
          state.storeList = action.payload.storeData;
          state.center = action.payload.geolocation;
          state.loadedAt = getLoadedAt(action);
        })
        .addMatcher(endpoints.getViewMoreStoreList.matchFulfilled, (state, action) => {
          const listed = new Set(state.storeList.map((store) => store.storeId));
          state.storeList.push(...action.payload.locations.filter((store) => !listed.has(store.storeId)));
          state.loadedAt = getLoadedAt(action);
        })
        .addMatcher(endpoints.getStoreDetailsById.matchFulfilled, (state, { payload }) => {
          if (payload.deeplink) state.deeplinkStore = payload.store;
        })
        .addMatcher(endpoints.getLocalTapList.matchFulfilled, ({ storeList }, { payload }) => {
          for (const store of storeList) {
            if (store.storeId === payload.locationId) store.localTapList = payload.localTapList;
          }
        })
        .addMatcher(endpoints.getLocationPromoInfo.matchFulfilled, (state, { payload }) => {
          state.locationPromoInfo = payload;
        })
        .addMatcher(endpoints.getSodiumWarning.matchFulfilled, (state, { payload: item }) => {
          state.sodiumWarningData = {
            icon: item?.iconName,
            message: item?.messageText?.replace(':', ''),
            richText: item?.richText,
            iconUrl: item?.iconUrl,
            area: item?.type,
          };
        })
        .addMatcher(endpoints.getAssembledData.matchFulfilled, (state, { payload }) => {
          state.pdpCaloriesDisclaimer = payload.pdpBottomCaloriesDisclaimer;
          state.allSodiumWarningItems = payload.sodiumWarningData;
        }),
  });

/** Despite its name, `getSearchLocation` loads the customer's favorite restaurants. */
export const createSearchLocationSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'searchLocations',
    initialState: searchLocationInitialState,
    reducers: {
      clearSearchLocationItem(state) {
        state.locationList = [];
      },
    },
    extraReducers: (builder) =>
      builder.addMatcher(endpoints.getSearchLocation.matchFulfilled, (state, { payload }) => {
        state.locationList = payload ?? [];
      }),
  });
