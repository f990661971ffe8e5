import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { logoutSuccess } from '../actions/auth';
import { type TallyState, tallyInitialState } from '../state/tally';

function forgetPrice(state: TallyState) {
  state.original = tallyInitialState.original;
}

/** Only the latest call counts: an earlier one may be about a bag, a store or a time that has changed since. */
export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: {
      cleanTallyResponse: forgetPrice,
      /** An answer that is still on its way no longer counts either. */
      forgetPricing: () => tallyInitialState,
    },
    extraReducers: (builder) =>
      builder
        .addCase(logoutSuccess, () => tallyInitialState)
        .addMatcher(endpoints.postTally.matchPending, (state, { meta }) => {
          state.requestId = meta.requestId;
        })
        .addMatcher(endpoints.postTally.matchFulfilled, (state, { payload, meta }) => {
          if (meta.requestId === state.requestId) state.original = payload;
        })
        .addMatcher(endpoints.postTally.matchRejected, (state, { meta }) => {
          if (meta.requestId === state.requestId) forgetPrice(state);
        }),
  });
