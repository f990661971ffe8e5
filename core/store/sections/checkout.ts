import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { EOrderOption, type EPickUpOptions, type EPickupType } from '../../domain/enums/orders';
import type { TipOption } from '../../domain/records/tally';
import { isSameInstant } from '../../rules/time/compareTimes';
import { logoutSuccess } from '../actions/auth';
import { clearBag } from '../actions/bag';
import {
  replaceSelectedAsapTimeWithTallyPickupTime,
  setDeliveryAsapTimeAction,
  setFulfillmentTimeAction,
  setNextAvailableTimeslotAction,
  updateTimeSlotsDuringTallyCall,
} from '../actions/checkout';
import { checkoutInitialState } from '../state/checkout';

const ASAP_TIME_FIELD = {
  [EOrderOption.PICKUP]: 'nextAvailableTimeslot',
  [EOrderOption.DELIVERY]: 'deliveryAsapTime',
} as const;

export const createCheckoutSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'checkout',
    initialState: checkoutInitialState,
    reducers: {
      /** What the customer has chosen, or nothing when they want to give none. */
      setSelectedTip(state, { payload }: PayloadAction<TipOption | undefined>) {
        state.tips = { selected: payload, isCustomers: true };
      },
      /** What a new price makes of the tip. */
      updateSelectedTip(state, { payload }: PayloadAction<TipOption | undefined>) {
        state.tips = { ...state.tips, selected: payload };
      },
      clearTips(state) {
        state.tips = undefined;
      },
      setSelectedReloadAmount(state, { payload }: PayloadAction<TipOption>) {
        state.reloadAmount = { ...state.reloadAmount, selected: payload };
      },
      clearSelectedReloadAmount(state) {
        state.reloadAmount = { ...state.reloadAmount, selected: undefined };
      },
      setReloadAmountErrorMessage(state, { payload }: PayloadAction<string | undefined>) {
        state.reloadAmount = { ...state.reloadAmount, errorMessage: payload };
      },
      setAsapStatus(state, { payload }: PayloadAction<boolean>) {
        state.isAsap = payload;
      },
      setPickUpType(state, { payload }: PayloadAction<EPickupType>) {
        state.pickupType = payload;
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
        .addCase(setDeliveryAsapTimeAction, (state, { payload }) => {
          state.deliveryAsapTime = payload;
        })
        .addCase(replaceSelectedAsapTimeWithTallyPickupTime, (state, { payload }) => {
          const { tallyPickupTime, fulfillmentType } = payload;
          const slot = state.timeslots?.[fulfillmentType];
          if (!slot?.times) return;
          const asapTimeField = ASAP_TIME_FIELD[fulfillmentType];
          const asapIndex = slot.times.findIndex((time) => isSameInstant(time, state[asapTimeField]));
          slot.times = [...new Set(slot.times.map((time, index) => (index === asapIndex ? tallyPickupTime : time)))];
          state[asapTimeField] = tallyPickupTime;
          state.fulfillmentTime = tallyPickupTime;
        })
        .addCase(updateTimeSlotsDuringTallyCall, (state, { payload: { times, orderType } }) => {
          const slot = state.timeslots?.[orderType];
          const asapTime = state[ASAP_TIME_FIELD[orderType]];
          if (slot?.times) slot.times = [...new Set(asapTime ? [asapTime, ...times] : times)];
        })
        // The tip was for that bag, and from that customer.
        .addMatcher(isAnyOf(clearBag, logoutSuccess), (state) => {
          state.tips = undefined;
        })
        .addMatcher(endpoints.getTimeSlots.matchFulfilled, (state, { payload }) => {
          state.timeslots = payload;
        })
        .addMatcher(endpoints.getTimeSlots.matchRejected, (state) => {
          state.timeslots = undefined;
        })
        .addMatcher(endpoints.getNextAvailableTimeSlot.matchFulfilled, (state, { payload }) => {
          state.nextAvailableTimeslot = payload.time;
        })
        .addMatcher(endpoints.getNextAvailableTimeSlot.matchRejected, (state) => {
          state.nextAvailableTimeslot = undefined;
        })
        .addMatcher(endpoints.getAssembledData.matchFulfilled, (state, { payload }) => {
          state.pickupInfo = payload.pickupInfo;
          state.deliveryInfo = payload.deliveryInfo;
          state.pickupOptions = payload.pickupOptions?.items;
        })
        .addMatcher(endpoints.postOrder.matchFulfilled, (state) => {
          state.selectedOptionForPickUp = undefined;
        }),
  });
