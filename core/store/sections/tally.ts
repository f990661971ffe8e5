import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { bagSentToPricing } from '../actions/tally';
import { tallyInitialState } from '../state/tally';

/** Only the latest call counts: an earlier one may be about a bag, a store or a time that has changed since. */
export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: {
      /** An answer that is still on its way no longer counts either. */
      cleanTallyResponse: () => tallyInitialState,
      /** Asks for a new price, like the one above, and remembers what the customer was ready to pay. */
      refusePrice: (_state, { payload }: PayloadAction<number>) => ({ ...tallyInitialState, refusedTotal: payload }),
      forgetRefusedTotal(state) {
        state.refusedTotal = undefined;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(bagSentToPricing, (state, { payload }) => {
          state.asked = payload;
        })
        .addMatcher(endpoints.postTally.matchPending, ({ original, refusedTotal }, { meta }) => ({
          // The old price stays in sight until the new one comes, but nothing can be paid by it.
          original,
          refusedTotal,
          requestId: meta.requestId,
        }))
        .addMatcher(endpoints.postTally.matchFulfilled, (state, { payload, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.original = payload;
          state.isAnswered = true;
        })
        .addMatcher(endpoints.postTally.matchRejected, (state, { payload, error, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.original = tallyInitialState.original;
          state.isAnswered = true;
          // A call that was aborted has no payload.
          state.error = payload ?? error;
        }),
  });
