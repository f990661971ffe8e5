import { isSameInstant } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME } from '../../config/features/hours';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { format } from '../../utils/time/formatInZone';
import { useTimeDependentSelector } from './useTimeDependentValue';

export type ChosenTime = {
  /** An ISO string or "ASAP". Empty if the customer must still choose a time. */
  time: string;
  timeslots: string[];
  timeFormat: string;
  timezone?: string;
  /** Shows "ASAP 6:00 PM" instead of just "ASAP", but only for `BRANDS_WITH_ASAP_TEXT_AND_TIME`. */
  showAsapTime?: boolean;
};

export function usePickupTimeDependencies({ time, timeslots, timeFormat, timezone, showAsapTime }: ChosenTime) {
  const { status, asapTime } = useTimeDependentSelector(select.checkout.orderTime);
  const showFutureOrder = useAppSelector(select.remoteConfig.showFutureOrder);

  const clockTime = format(time, timeFormat, timezone);
  const asapText =
    showAsapTime && isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) ? `${ASAP_LABEL} ${clockTime}` : ASAP_LABEL;
  return {
    showFutureOrder,
    startsWithAsap: !!asapTime && (timeslots[0] === ASAP_LABEL || isSameInstant(timeslots[0], asapTime)),
    timeFormattedValue: status === 'asap' ? asapText : clockTime,
  };
}
