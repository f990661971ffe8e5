import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { MenuProducts } from '../../domain/records/menu';
import { addMenuImages, clearLoaded } from '../actions/menu';
import { pickStoreAction } from '../actions/userData';
import { type MenuState, menuInitialState } from '../state/menu';

export const createMenuSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'menu',
    initialState: menuInitialState,
    reducers: {
      setProducts(state, { payload }: PayloadAction<MenuProducts>) {
        state.products = payload;
      },
      setMenu(state, { payload }: PayloadAction<Partial<MenuState>>) {
        Object.assign(state, payload);
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(clearLoaded, (state) => {
          state.loadedAt = undefined;
        })
        .addCase(addMenuImages, (state, { payload }) => {
          Object.assign(state.images, payload);
        })
        // Delete the menu, because dishes and prices differ at another restaurant.
        .addCase(pickStoreAction, (state, { payload }) =>
          state.storeId === payload.storeId ? state : menuInitialState,
        )
        .addMatcher(endpoints.getMenuData.matchFulfilled, (state, { payload, meta }) => {
          Object.assign(state, payload, { storeId: meta.arg.originalArgs.locationId });
        }),
  });
