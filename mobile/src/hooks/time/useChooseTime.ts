import { ASAP, isSameInstant, type RootState, setFulfillmentTimeAction } from '@corvane/core';
import { ASAP_LABEL } from '../../config/constants/time';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { slotOnDay } from '../../utils/hours/slotOnDay';
import type { Instant } from '../../utils/hours/zonedTime';

/** Returns the order's time for an entry of a time field. If the field shows the entry as "ASAP", returns `ASAP`. */
const choiceOf = (entry: string, state: RootState) =>
  entry === ASAP_LABEL || isSameInstant(entry, select.checkout.chosenTime(state).asapTime) ? ASAP : entry;

/** Returns functions that change the chosen pickup or delivery time: to an entry of a time field, or to another day. */
export function useChooseTime() {
  const dispatch = useAppDispatch();

  const chooseTime = (entry: string) =>
    dispatch((send, getState) => send(setFulfillmentTimeAction(choiceOf(entry, getState()))));

  const chooseDay = (day: Instant) =>
    dispatch((_, getState) => {
      const state = getState();
      const { fulfillmentTime, times, timeslotZone: slotZone } = select.checkout;
      const slot = slotOnDay(day, fulfillmentTime(state), times(state), slotZone(state));
      if (slot) chooseTime(slot);
    });

  return { chooseTime, chooseDay };
}
