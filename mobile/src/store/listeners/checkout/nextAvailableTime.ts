import {
  ASAP,
  type CoreApi,
  calcNextFulfillmentTimeAction,
  ENextAvailableTimeslotCacheKey,
  EPickupType,
  inZone,
  isSameInstant,
  isTimeBefore,
  type ListenerApi,
  type ListenerRegistrar,
  type RootState,
  selectNextAvailableFulfillmentTime,
  setFulfillmentTimeAction,
  setNextAvailableTimeslotAction,
  textAt,
} from '@corvane/core';
import { isAnyOf, type UnknownAction } from '@reduxjs/toolkit';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_WITH_ASAP_TIMESLOTS,
  BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION,
  BRANDS_WITH_FULFILLMENT_TIME_ASAP,
} from '../../../config/features/hours';
import { getTimesFilter } from '../../../utils/hours/getTimesFilter';
import { isStoreClosed } from '../../../utils/hours/isStoreOpen';
import { toUtcIso } from '../../../utils/hours/zonedTime';
import { select } from '../../select/select';
import { isNextSlotMode } from './isNextSlotMode';

const slotZone = (state: RootState) => select.checkout.timezone(state) || select.user.storeTimezone(state);
const slotsOfChosenDay = (state: RootState) => select.checkout.timeslots(isNextSlotMode(state))(state) ?? [];

const reportsNextSlot = ({ endpoints }: CoreApi) =>
  isAnyOf(endpoints.getNextAvailableTimeSlot.matchFulfilled, setNextAvailableTimeslotAction);

const createSelectAvailableFulfillmentTimeEffect =
  ({ endpoints }: CoreApi) =>
  async (_action: unknown, { dispatch, getState }: ListenerApi) => {
    const state = getState();
    if (isNextSlotMode(state)) {
      const args = { locationId: select.user.storeId(state), fulfillmentType: select.user.orderOption(state) };
      const fixedCacheKey = ENextAvailableTimeslotCacheKey.DEFAULT;
      const { data } = await dispatch(endpoints.getNextAvailableTimeSlot.initiate(args, { fixedCacheKey }));
      if (data?.time) return;
    }
    dispatch(calcNextFulfillmentTimeAction());
  };

const createSetFulfillmentTime =
  () =>
  (action: UnknownAction, { dispatch }: ListenerApi) => {
    const time = textAt(action.payload, 'time');
    if (time) dispatch(setFulfillmentTimeAction(time));
  };

const createUpdateFulfillmentTimeBasedOnNextAvailableTimeSlotEffect =
  () => (action: UnknownAction, listener: ListenerApi) => {
    const state = listener.getState();
    const chosen = select.checkout.fulfillmentTime(state);
    const isChoiceStillOffered =
      select.checkout.isFulfillmentTimeStillAvailableForOrdering(state) &&
      slotsOfChosenDay(state).some((slot) => isSameInstant(slot, chosen));
    if (!isChoiceStillOffered) createSetFulfillmentTime()(action, listener);
  };

/** A customer who had the earliest time follows it when it moves one slot forward. A later choice is left alone. */
const createPredicateSetFulfullmentTime =
  (queryApi: CoreApi) => (action: UnknownAction, state: RootState, before: RootState) => {
    if (!reportsNextSlot(queryApi)(action)) return false;
    const previous = select.checkout.nextAvailableTimeslot(before);
    const next = select.checkout.nextAvailableTimeslot(state);
    const [first, second] = slotsOfChosenDay(state);
    return (
      next === first &&
      previous === second &&
      isTimeBefore(next, previous, slotZone(state)) &&
      isSameInstant(select.checkout.fulfillmentTime(before), previous)
    );
  };

function oneSlotLater(time: string | undefined, [first, second]: string[]): string {
  const minutes = first && second ? Math.trunc(inZone(second, 'UTC').diff(inZone(first, 'UTC')).as('minutes')) : 0;
  return toUtcIso(inZone(time ?? Date.now(), 'UTC').plus({ minutes }));
}

function firstPossibleTime(state: RootState): string {
  const isForLater = select.checkout.pickupType(state) === EPickupType.SCHEDULE_FOR_LATER;
  if (isBrandIn(BRANDS_WITH_FULFILLMENT_TIME_ASAP) && !isForLater) return ASAP;

  const offersAsap = isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION);
  const times = select.checkout.times(isNextSlotMode(state), offersAsap)(state);
  if (times.length === 0) return ASAP;

  const isClosed = isStoreClosed(select.user.store(state));
  const from = isClosed ? '' : select.checkout.fulfillmentTime(state);
  const time = times.find(getTimesFilter(from, slotZone(state), select.checkout.deliveryAsapTime(state)));
  return isClosed && isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) ? oneSlotLater(time, times) : (time ?? ASAP);
}

const createCalcNextFulfillmentTimeBasedOnLocalFiltering =
  () =>
  (_action: unknown, { dispatch, getState }: ListenerApi) => {
    dispatch(setFulfillmentTimeAction(firstPossibleTime(getState())));
  };

export const addNextAvailableFulfillmentTimeListener: ListenerRegistrar = (
  startListening,
  _config,
  _slices,
  queryApi,
) => {
  startListening({
    actionCreator: selectNextAvailableFulfillmentTime,
    effect: createSelectAvailableFulfillmentTimeEffect(queryApi),
  });
  startListening({
    matcher: reportsNextSlot(queryApi),
    effect: createUpdateFulfillmentTimeBasedOnNextAvailableTimeSlotEffect(),
  });
  startListening({ predicate: createPredicateSetFulfullmentTime(queryApi), effect: createSetFulfillmentTime() });
  startListening({
    actionCreator: calcNextFulfillmentTimeAction,
    effect: createCalcNextFulfillmentTimeBasedOnLocalFiltering(),
  });
};
