/*
 * Builds the slice for the customer's choices at checkout and for the times and options they
 * choose from. The times belong to one restaurant, named by `timesOf`: picking another one deletes
 * them, and late responses for the old one are ignored. Sending an order sets `isSent` on the
 * state and on the tip, so that later actions can tell what was sent from what was chosen
 * afterwards.
 */
import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { EPickUpOptions } from '../../domain/enums/orders';
import type { ReloadOption, TipOption } from '../../domain/records/tally';
import { logoutSuccess, restoreOrderChoices } from '../actions/auth';
import { checkoutClearInputs, clearBag, updateCustomerInfo } from '../actions/bag';
import { setFulfillmentTimeAction, setNextAvailableTimeslotAction } from '../actions/checkout';
import { orderAboutToBeSent } from '../actions/order';
import { priceRequested } from '../actions/tally';
import { pickStoreAction } from '../actions/userData';
import { type CheckoutState, checkoutInitialState } from '../state/checkout';

/** True if a response contains the times of another restaurant. */
const isOfOtherStore = ({ timesOf }: CheckoutState, { locationId }: { locationId: string }) =>
  timesOf !== undefined && timesOf !== locationId;

export const createCheckoutSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'checkout',
    initialState: checkoutInitialState,
    reducers: {
      /** `undefined` means that the customer doesn't want to tip. */
      setSelectedTip(state, { payload }: PayloadAction<TipOption | undefined>) {
        // Creates a new object without `isSent`, so `clearSentTip` doesn't remove a tip that was
        // chosen after the order was sent.
        state.tips = { selected: payload, isCustomers: true };
      },
      /** For a tip that the app has preselected or recalculated. Doesn't change `isCustomers`. */
      updateSelectedTip(state, { payload }: PayloadAction<TipOption | undefined>) {
        // A customer's tip also keeps its `isSent` mark here, whereas the app's own tip starts
        // again without one.
        state.tips = state.tips?.isCustomers ? { ...state.tips, selected: payload } : { selected: payload };
      },
      clearTips(state) {
        state.tips = undefined;
      },
      clearSentTip(state) {
        if (state.tips?.isSent) state.tips = undefined;
      },
      setSelectedReloadAmount(state, { payload }: PayloadAction<ReloadOption>) {
        // The selection and the error message share one object, so each reducer copies the other
        // member. Spreading `undefined` adds nothing, so this also works before the first choice.
        state.reloadAmount = { ...state.reloadAmount, selected: payload };
      },
      clearSelectedReloadAmount(state) {
        state.reloadAmount = { ...state.reloadAmount, selected: undefined };
      },
      setReloadAmountErrorMessage(state, { payload }: PayloadAction<string | undefined>) {
        state.reloadAmount = { ...state.reloadAmount, errorMessage: payload };
      },
      setOptionForPickUp(state, { payload }: PayloadAction<EPickUpOptions | undefined>) {
        state.selectedOptionForPickUp = payload;
      },
      setSelectedOptionForDelivery(state, { payload }: PayloadAction<string>) {
        state.selectedOptionForDelivery = payload;
      },
      setDeliveryEnabled(state, { payload }: PayloadAction<boolean>) {
        state.deliveryEnabled = payload;
      },
      setPickupTimeslotsEnabled(state, { payload }: PayloadAction<boolean>) {
        state.pickupTimeslotsEnabled = payload;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(setFulfillmentTimeAction, (state, { payload }) => {
          state.fulfillmentTime = payload;
        })
        .addCase(setNextAvailableTimeslotAction, (state, { payload }) => {
          state.nextAvailableTimeslot = payload.time;
        })
        .addCase(pickStoreAction, (state, { payload: { storeId } }) => {
          // Keep the times if the same restaurant is selected again, for example after a search.
          if (state.timesOf === storeId) return;
          // From here on, responses for any other restaurant are ignored. `fulfillmentTime` is
          // left out of the reset, because the customer has chosen it.
          state.timesOf = storeId;
          state.timeslots = undefined;
          state.nextAvailableTimeslot = undefined;
          state.timesLoadedAt = undefined;
        })
        .addCase(priceRequested, (state, { meta }) => {
          // The time comes with the action, because a reducer must not read the clock itself.
          state.timesUsedAt = meta.requestedAt;
        })
        .addCase(orderAboutToBeSent, (state) => {
          // The two marks end separately: new customer info or a new price call removes this one,
          // but not the tip's.
          state.isSent = true;
          if (state.tips) state.tips.isSent = true;
        })
        // Forget the chosen time, which the next customer on this phone must not get.
        .addCase(logoutSuccess, (state) => {
          state.fulfillmentTime = checkoutInitialState.fulfillmentTime;
        })
        .addCase(restoreOrderChoices, (state, { payload }) => {
          // What the customer has chosen since then wins over the saved choice. A current tip
          // counts only if it is the customer's own, so one that the app has preselected gives way
          // to the saved tip.
          const selectedOptionForPickUp = state.selectedOptionForPickUp ?? payload.checkout.selectedOptionForPickUp;
          const tips = state.tips?.isCustomers ? state.tips : payload.checkout.tips;
          // The last argument wins, so the two values worked out above replace those in the saved
          // checkout.
          Object.assign(state, payload.checkout, { selectedOptionForPickUp, tips });
        })
        // Delete the tip, which was meant for the deleted dishes.
        .addCase(clearBag, (state) => {
          state.tips = undefined;
        })
        .addMatcher(isAnyOf(checkoutClearInputs, logoutSuccess), (state) => {
          // A sign-out also runs the case above. Redux Toolkit runs the matching case first and
          // then each matcher that fits, so both take effect.
          state.isSent = undefined;
          state.tips = undefined;
          state.selectedOptionForPickUp = undefined;
          state.selectedOptionForDelivery = undefined;
        })
        .addMatcher(isAnyOf(updateCustomerInfo, endpoints.postTally.matchPending), (state) => {
          state.isSent = undefined;
        })
        .addMatcher(endpoints.getTimeSlots.matchFulfilled, (state, { payload, meta }) => {
          // If the customer moves from restaurant '1' to '2' during the request, the times of '1'
          // arrive when `timesOf` is '2' and are dropped. Before any restaurant is set, every
          // response is accepted.
          if (isOfOtherStore(state, meta.arg.originalArgs)) return;
          const { fulfillmentType } = meta.arg.originalArgs;
          // If the response contains no times, the state keeps the old ones, which mustn't count as new.
          const loadedAt = payload[fulfillmentType] && meta.fulfilledTimeStamp;
          // Merges by fulfillment type, so that new delivery times don't delete the pickup times.
          state.timeslots = { ...state.timeslots, ...payload };
          state.timesLoadedAt = { ...state.timesLoadedAt, [fulfillmentType]: loadedAt };
        })
        .addMatcher(endpoints.getNextAvailableTimeSlot.matchFulfilled, (state, { payload, meta }) => {
          if (isOfOtherStore(state, meta.arg.originalArgs)) return;
          // A response without a time clears the old one. The load time is still recorded, because
          // that answer is new, too.
          state.nextAvailableTimeslot = payload?.time;
          state.timesLoadedAt = { ...state.timesLoadedAt, next: meta.fulfilledTimeStamp };
        })
        .addMatcher(endpoints.getAssembledData.matchFulfilled, (state, { payload }) => {
          // These are replaced even if the content lacks them, so options that are no longer in
          // the content disappear.
          state.pickupInfo = payload.pickupInfo;
          state.deliveryInfo = payload.deliveryInfo;
          state.pickupOptions = payload.pickupOptions?.items;
        }),
  });
