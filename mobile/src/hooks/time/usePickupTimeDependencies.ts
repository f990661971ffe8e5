import { EPickupType, isSameInstant } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import {
  BRANDS_WITH_ASAP_TEXT_AND_TIME,
  BRANDS_WITH_ASAP_TIMESLOTS,
  BRANDS_WITH_LIVE_TIMESLOTS_UPDATE,
} from '../../config/features/hours';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { format } from '../../utils/formatInZone';
import { useStoreOpenStatus } from '../stores/useStoreOpenStatus';

export type ChosenTime = {
  /** An ISO text or "ASAP". */
  time: string;
  timeslots: string[];
  timeFormat: string;
  timezone?: string;
  /** Of `useTimeslots`. */
  currentTime?: string;
  /** Names the time behind "ASAP". */
  showAsapTime?: boolean;
};

/** What the time field and the checkout make of the chosen time. */
export function usePickupTimeDependencies(chosen: ChosenTime) {
  const { time, timeslots, timeFormat, timezone, currentTime, showAsapTime } = chosen;
  const reference = isBrandIn(BRANDS_WITH_LIVE_TIMESLOTS_UPDATE) ? currentTime : undefined;
  const { isToday, asapSlotTimeDiff } = useAppSelector((state) =>
    select.checkout.isFutureTimeAvailable(state, reference),
  );
  const showFutureOrder = useAppSelector(select.remoteConfig.showFutureOrder);
  const pickupType = useAppSelector(select.checkout.pickupType);
  const isStoreAvailable = useStoreOpenStatus();

  const namesAsapTime = isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME);
  const wantsEarliest = namesAsapTime
    ? timeslots.length > 1 && isSameInstant(time, timeslots[0])
    : isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) && showFutureOrder && pickupType === EPickupType.ASAP;
  const isAsap = isToday && isStoreAvailable && wantsEarliest;

  const clockTime = format(time, timeFormat, timezone);
  const asapText = namesAsapTime && showAsapTime ? `${ASAP_LABEL} ${clockTime}` : ASAP_LABEL;
  const timeFormattedValue = isAsap ? asapText : clockTime;

  return { isToday, asapSlotTimeDiff, isStoreAvailable, showFutureOrder, timeFormattedValue, isAsap };
}
