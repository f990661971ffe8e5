import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { accountDeleted, logoutSuccess } from '../actions/auth';
import { orderParseSuccess } from '../actions/order';
import { type DeferredPromoCodeState, deferredPromoCodeInitialState } from '../state/bag';

/**
 * Stores a promo code until the next sign-in. It is deleted when an order was placed, or when the app has tried to
 * apply this or any other code.
 */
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
