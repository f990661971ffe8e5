import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { tallyInitialState } from '../state/tally';

export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: { cleanTallyResponse: () => tallyInitialState },
    extraReducers: (builder) =>
      builder
        .addMatcher(endpoints.postTally.matchFulfilled, (_state, { payload }) => ({ original: payload }))
        .addMatcher(endpoints.postTally.matchRejected, () => tallyInitialState),
  });
