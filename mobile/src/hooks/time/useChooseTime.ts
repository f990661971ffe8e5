import { ASAP, isSameInstant, type RootState, setFulfillmentTimeAction } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { ASAP_LABEL } from '../../config/constants/time';
import { t } from '../../locales/t';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { slotOnDay } from '../../utils/hours/slotOnDay';
import type { Instant } from '../../utils/hours/zonedTime';

const choiceOf = (entry: string, state: RootState) =>
  entry === ASAP_LABEL || isSameInstant(entry, select.checkout.orderTime(state).asapTime) ? ASAP : entry;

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
      else showToast(t('checkout.noTimesThatDay'), EToastTypes.ERROR);
    });

  return { chooseTime, chooseDay };
}
