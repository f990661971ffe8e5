import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { rememberSeenPrice } from '../../rules/bag/unannouncedTotal';
import { failureKind } from '../../rules/errors/failureKind';
import { logoutSuccess, suspendedOrderRestored } from '../actions/auth';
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
      /** The same for the order that the customer has in front of them. They hear if it now costs more. */
      requestNewPrice: (state) => ({ original: state.original, ...rememberSeenPrice(state) }),
      /** The same after a refused payment. The customer hears of the new price in any case. */
      discardRejectedPrice: (state) => ({ ...tallyInitialState, ...rememberSeenPrice(state), wasRefused: true }),
      markTotalAnnounced(state) {
        state.seen = undefined;
        state.wasRefused = undefined;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(bagSentToPricing, (state, { payload }) => {
          state.priceInputs = payload;
        })
        // The sign-out has given up a call that was on its way, which is no failure.
        .addCase(logoutSuccess, (state) => ({ original: state.original, ...rememberSeenPrice(state) }))
        // What the order cost without its customer is not what they compare its next price with.
        .addCase(suspendedOrderRestored, (_state, { payload }) => payload.tally)
        .addMatcher(endpoints.postTally.matchPending, (state, { meta }) => ({
          // The old price stays in sight until the new one comes, but nothing can be paid by it.
          original: state.original,
          ...rememberSeenPrice(state),
          requestId: meta.requestId,
        }))
        .addMatcher(endpoints.postTally.matchFulfilled, (state, { payload, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.original = payload;
          state.isSettled = true;
        })
        .addMatcher(endpoints.postTally.matchRejected, (state, { payload, error, meta }) => {
          if (meta.requestId !== state.requestId) return;
          state.isSettled = true;
          // A call that was aborted has no payload.
          state.error = payload ?? error;
          // Without an answer, a payment page stays open, and splits the old price between gift cards.
          if (failureKind(state.error) === 'rejected') state.original = tallyInitialState.original;
        }),
  });
