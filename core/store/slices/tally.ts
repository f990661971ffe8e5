import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { rememberSeenPrice } from '../../rules/bag/unannouncedTotal';
import { failureKind } from '../../rules/errors/failureKind';
import { logoutSuccess, suspendedOrderRestored } from '../actions/auth';
import { priceRequested } from '../actions/tally';
import { type TallyState, tallyInitialState } from '../state/tally';

/**
 * Stores the price that the back end has calculated. Only the latest call counts, because the bag, the store or the
 * time may have changed since an earlier one.
 */
export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: {
      /** Deletes the price, and makes the app ignore the response to a pending call. */
      cleanTallyResponse: () => tallyInitialState,
      /**
       * Makes checkout request a new price. The old total stays visible, and the customer is told if the new one is
       * higher.
       */
      requestNewPrice: (state): TallyState => ({ original: state.original, ...rememberSeenPrice(state) }),
      /**
       * Deletes the price after the back end has rejected an order. The customer is then told the next total, even if
       * it is the same.
       */
      discardRejectedPrice: (state): TallyState => ({
        ...tallyInitialState,
        ...rememberSeenPrice(state),
        wasOrderRejected: true,
      }),
      markTotalAnnounced(state) {
        state.seenPrice = undefined;
        state.wasOrderRejected = undefined;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(priceRequested, (state, { payload }) => {
          state.priceInputs = payload;
        })
        // A sign-out aborts a pending call. This isn't an error, so forget the call.
        .addCase(logoutSuccess, (state): TallyState => ({ original: state.original, ...rememberSeenPrice(state) }))
        // Restore the old price, so that the next total is compared with what the customer has seen, and not with the
        // price after the sign-out.
        .addCase(suspendedOrderRestored, (_state, { payload }) => payload.tally)
        .addMatcher(
          endpoints.postTally.matchPending,
          (state, { meta }): TallyState => ({
            // The old price stays visible until the new one arrives, but can't be paid.
            original: state.original,
            ...rememberSeenPrice(state),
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
          // Delete the old price only if the back end has rejected the call. After another failure, such as a lost
          // connection, an open payment page still needs the old price.
          if (failureKind(state.error) === 'rejected') state.original = tallyInitialState.original;
        }),
  });
