import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { FavoriteItem, FavoriteLocation } from '../../domain/records/favorites';
import { logoutSuccess } from '../actions/auth';
import { clearFavoriteItems } from '../actions/favoriteItems';
import { favoriteItemsInitialState, favoriteLocationInitialState } from '../state/favorites';

/** Only the restaurants' ids. Their details are in the slice `searchLocations`. */
export const createFavoriteLocationSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'favoriteLocations',
    initialState: favoriteLocationInitialState,
    reducers: {
      addFavoriteLocationItem(state, { payload }: PayloadAction<FavoriteLocation>) {
        state.locations.push(payload);
      },
      removeFavoriteLocationItem(state, { payload }: PayloadAction<string>) {
        state.locations = state.locations.filter(({ id }) => id !== payload);
      },
    },
    extraReducers: (builder) =>
      builder
        .addMatcher(endpoints.getFavoriteLocation.matchFulfilled, (state, { payload }) => {
          Object.assign(state, payload);
        })
        .addMatcher(isAnyOf(logoutSuccess, endpoints.deleteAccount.matchFulfilled), () => favoriteLocationInitialState),
  });

export const createFavoriteItemSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'favoriteItems',
    initialState: favoriteItemsInitialState,
    reducers: {
      addFavoriteItem(state, { payload }: PayloadAction<FavoriteItem>) {
        state.favoriteItems.push(payload);
      },
      removeFavoriteItem(state, { payload }: PayloadAction<string>) {
        state.favoriteItems = state.favoriteItems.filter((item) => item.favItemUuid !== payload);
      },
      markItemAsFavorite(state, { payload }: PayloadAction<Pick<FavoriteItem, 'favHashCode' | 'favItemUuid'>>) {
        const item = state.favoriteItems.find(({ favHashCode }) => favHashCode === payload.favHashCode);
        if (!item) return;
        item.isFavorite = true;
        item.favItemUuid = payload.favItemUuid;
      },
      markItemAsUnfavorite(state, { payload }: PayloadAction<string>) {
        const item = state.favoriteItems.find(({ favItemUuid }) => favItemUuid === payload);
        if (item) item.isFavorite = false;
      },
    },
    extraReducers: (builder) =>
      builder
        .addMatcher(endpoints.getFavoriteItems.matchFulfilled, (state, { payload }) => {
          state.favoriteItems = (payload ?? []).map((item) => ({ ...item, isFavorite: true }));
        })
        .addMatcher(
          isAnyOf(clearFavoriteItems, logoutSuccess, endpoints.deleteAccount.matchFulfilled),
          () => favoriteItemsInitialState,
        ),
  });
