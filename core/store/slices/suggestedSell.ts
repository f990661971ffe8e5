import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { suggestedSellInitialState } from '../state/content';

export const createSuggestedSellSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'suggestedSell',
    initialState: suggestedSellInitialState,
    reducers: {
      saveCorrelationId(state, { payload }: PayloadAction<string | undefined>) {
        state.correlationId = payload;
      },
    },
    extraReducers: (builder) =>
      builder.addMatcher(endpoints.getRecommendation.matchFulfilled, (_state, { payload }) => ({
        correlationId: payload.correlationId,
        recommendationId: payload.recommendationId,
        recommendedItems: payload.recommendedItems ?? [],
      })),
  });
