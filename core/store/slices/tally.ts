import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { getSeenPriceState } from '../../rules/bag/unannouncedTotal';
import { failureKind } from '../../rules/errors/failureKind';
import { logoutSuccess, restoreOrderChoices } from '../actions/auth';
import { priceRequested } from '../actions/tally';
import { type TallyState, tallyInitialState } from '../state/tally';

/** Ignores the response to a price request if the app has sent a newer request. */
export const createTallySlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'tally',
    initialState: tallyInitialState,
    reducers: {
      /** Also deletes `requestId`, so that the app ignores the response to a running price request. */
      cleanTallyResponse: () => tallyInitialState,
      /** Makes checkout request a new price. The old price stays in the state. */
      requestNewPrice: (state): TallyState => ({ original: state.original, ...getSeenPriceState(state) }),
      /** For an order that the back end has rejected. The payload is the order's total with the tip. */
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
        // Drop `requestId`, or checkout would show an error if the sign-out aborts a price request.
        .addCase(logoutSuccess, (state): TallyState => ({ original: state.original, ...getSeenPriceState(state) }))
        // After the new sign-in, the old price lets checkout notice if the order now costs more.
        .addCase(restoreOrderChoices, (_state, { payload }) => payload.tally)
        .addMatcher(
          endpoints.postTally.matchPending,
          (state, { meta }): TallyState => ({
            // Checkout still shows the old price, but the customer can't pay before the new one arrives.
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
          // After a lost connection, keep the price for an open payment page, which shows the total.
          if (failureKind(state.error) === 'rejected') state.original = tallyInitialState.original;
        }),
  });
