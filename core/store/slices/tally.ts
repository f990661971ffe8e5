import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { getSeenPriceState } from '../../rules/bag/unannouncedTotal';
import { failureKind } from '../../rules/errors/failureKind';
import { logoutSuccess, restoreOrderChoices } from '../actions/auth';
import { priceRequested } from '../actions/tally';
import { type TallyState, tallyInitialState } from '../state/tally';

/**
 * Stores the order's price, which the back end calculates. Ignores the response to a price request if the app has sent
 * a newer request.
 */
export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: {
      /**
       * Deletes the price. Also deletes `requestId`, so that the app ignores the response to a running price request.
       */
      cleanTallyResponse: () => tallyInitialState,
      /** Forgets the latest price request, so that checkout sends a new one. The old price stays in the state. */
      requestNewPrice: (state): TallyState => ({ original: state.original, ...getSeenPriceState(state) }),
      /** Deletes the price after the back end has rejected the order. The payload is the order's total with the tip. */
      discardRejectedPrice: (state, { payload }: PayloadAction<number>): TallyState => ({
        ...tallyInitialState,
        ...getSeenPriceState(state),
        rejectedTotal: payload,
      }),
      markTotalAnnounced(state) {
        state.seenPrice = undefined;
        state.rejectedTotal = undefined;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(priceRequested, (state, { payload }) => {
          state.priceInputs = payload;
        })
        // Don't copy `requestId` into the new state. Otherwise, checkout would show an error if the sign-out aborts a
        // price request.
        .addCase(logoutSuccess, (state): TallyState => ({ original: state.original, ...getSeenPriceState(state) }))
        // The customer has signed in again after the session ended. Restore the old price, so that checkout notices if
        // the order now costs more.
        .addCase(restoreOrderChoices, (_state, { payload }) => payload.tally)
        .addMatcher(
          endpoints.postTally.matchPending,
          (state, { meta }): TallyState => ({
            // Keep the old price, so that checkout can still show it. The customer can't pay before the new price
            // arrives.
            original: state.original,
            ...getSeenPriceState(state),
            requestId: meta.requestId,
          }),
        )
        .addMatcher(endpoints.postTally.matchFulfilled, (state, { payload, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.original = payload;
          state.isSettled = true;
        })
        .addMatcher(endpoints.postTally.matchRejected, (state, { payload, error, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.isSettled = true;
          // An aborted call has no payload, but only an `error`.
          state.error = payload ?? error;
          // Delete the price only if the back end rejects the request. After a lost connection, keep it for an open
          // payment page, which shows the total.
          if (failureKind(state.error) === 'rejected') state.original = tallyInitialState.original;
        }),
  });
