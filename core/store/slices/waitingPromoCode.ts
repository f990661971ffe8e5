import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { accountDeleted, logoutSuccess } from '../actions/auth';
import { orderParseSuccess } from '../actions/order';
import { type WaitingPromoCodeState, waitingPromoCodeInitialState } from '../state/bag';

/** The wait ends with an order, and with the answer to this or any other code. */
export const createWaitingPromoCodeSlice = ({ endpoints: { applyPromoCode } }: CoreApi) =>
  createSlice({
    name: 'waitingPromoCode',
    initialState: waitingPromoCodeInitialState,
    reducers: {
      keepPromoCode: (_state, { payload }: PayloadAction<WaitingPromoCodeState>) => payload,
    },
    extraReducers: (builder) =>
      builder
        .addCase(logoutSuccess, (state) => (state.customerId ? state : waitingPromoCodeInitialState))
        .addCase(accountDeleted, () => waitingPromoCodeInitialState)
        .addMatcher(
          isAnyOf(applyPromoCode.matchFulfilled, applyPromoCode.matchRejected, orderParseSuccess),
          () => waitingPromoCodeInitialState,
        ),
  });
