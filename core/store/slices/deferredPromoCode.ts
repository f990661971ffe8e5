import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { accountDeleted, logoutSuccess } from '../actions/auth';
import { orderParseSuccess } from '../actions/order';
import { type DeferredPromoCodeState, deferredPromoCodeInitialState } from '../state/bag';

/** A promo code that the app applies after the next sign-in. */
export const createDeferredPromoCodeSlice = ({ endpoints: { applyPromoCode } }: CoreApi) =>
  createSlice({
    name: 'waitingPromoCode',
    initialState: deferredPromoCodeInitialState,
    reducers: {
      setDeferredPromoCode: (_state, { payload }: PayloadAction<DeferredPromoCodeState>) => payload,
    },
    extraReducers: (builder) =>
      builder
        .addCase(logoutSuccess, (state) => (state.customerId ? state : deferredPromoCodeInitialState))
        .addCase(accountDeleted, () => deferredPromoCodeInitialState)
        .addMatcher(
          isAnyOf(applyPromoCode.matchFulfilled, applyPromoCode.matchRejected, orderParseSuccess),
          () => deferredPromoCodeInitialState,
        ),
  });
