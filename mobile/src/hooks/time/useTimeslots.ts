import { EOrderOption, EPickupType, inZone } from '@corvane/core';
import { useEffect, useState } from 'react';
import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL, NOBIX_INTERVAL_STEP } from '../../config/constants/time';
import { BRANDS_WITH_ASAP_TIMESLOTS, BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION } from '../../config/features/hours';
import { useAppSelector } from '../../store/hooks';
import { isNextSlotMode } from '../../store/listeners/checkout/isNextSlotMode';
import { select } from '../../store/select/select';
import { isStoreClosed } from '../../utils/hours/isStoreOpen';
import { getTimeIntervals } from '../../utils/hours/timeSlots';
import { useAsTimePasses } from './useAsTimePasses';

export type TimeSlotState = {
  /** What the customer can choose from: ISO texts, of which the first may be `ASAP_LABEL`. */
  timeslots: string[];
  /** The times of all days. */
  times: string[];
  /** The times that can be scheduled, and the minutes between them. */
  scheduleTimes: string[];
  slotMinutes: number;
  timezone: string;
  /** The instant from which the times computed on the phone start. */
  currentTime: string;
  resetCurrentTime: () => void;
  isNoTimeslotsAvailable: boolean;
  /** A time scheduled for later can no longer be met. */
  isSelectedTimeExpired: boolean;
  resetSelectedTimeExpiration: () => void;
};

const CHECK_INTERVAL_MS = 1000;
const DEFAULT_STEP_MINUTES = 10;

const COMPUTES_SLOTS = isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION);

const now = () => new Date().toISOString();

/** The first time lies off the grid. Of the two gaps behind it, one may be the night. */
function slotStepMinutes([, second = '', third = '', fourth = '']: string[]): number {
  const gap = (from: string, to: string) => Math.trunc((Date.parse(to) - Date.parse(from)) / 60_000);
  const step = gap(second, third);
  return step > 0 ? Math.min(step, gap(third, fourth) || step) : DEFAULT_STEP_MINUTES;
}

function useOfferedTimes(startsAtNextSlot: boolean, currentTime: string): string[] {
  const store = useAppSelector(select.user.store);
  const preparationTime = useAppSelector(select.user.storePreparationTime);
  const slotsOfDay = useAppSelector(select.checkout.timeslots(startsAtNextSlot));
  // While the back end's slots are switched off, an empty list does not mean that the store is closed.
  const startsWithAsapSlot =
    useAppSelector(select.checkout.getBrandsWithTimeSlots) && isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS);
  const lacksAsapSlot = useAsTimePasses(() => startsWithAsapSlot && isStoreClosed(store));

  if (COMPUTES_SLOTS)
    return [ASAP_LABEL, ...getTimeIntervals(store, NOBIX_INTERVAL_STEP, currentTime, preparationTime, currentTime)];
  if (!startsWithAsapSlot) return slotsOfDay ?? [ASAP_LABEL];
  return slotsOfDay?.slice(lacksAsapSlot ? 1 : 0) ?? [];
}

/** The pickup or delivery times on offer, and a watch on the one that was scheduled for later. */
export function useTimeslots(): TimeSlotState {
  const [currentTime, setCurrentTime] = useState(now);
  const [isSelectedTimeExpired, setIsSelectedTimeExpired] = useState(false);

  const startsAtNextSlot = useAppSelector(isNextSlotMode);
  const times = useAppSelector(select.checkout.times(startsAtNextSlot, COMPUTES_SLOTS));
  const timeslots = useOfferedTimes(startsAtNextSlot, currentTime);
  const slotZone = useAppSelector(select.checkout.timezone);
  const storeZone = useAppSelector(select.user.storeTimezone);
  const chosen = useAppSelector(select.checkout.fulfillmentTime);
  const isForLater = useAppSelector(select.checkout.pickupType) === EPickupType.SCHEDULE_FOR_LATER;

  const lacksServerSlots = useAppSelector(
    (state) => select.user.orderOption(state) === EOrderOption.PICKUP && !select.checkout.pickupTimeslotsEnabled(state),
  );
  const scheduleTimes = COMPUTES_SLOTS && lacksServerSlots ? timeslots : times;
  const slotMinutes = slotStepMinutes(scheduleTimes);

  // NaN for "ASAP", which never expires.
  const deadline = inZone(chosen, storeZone).minus({ minutes: slotMinutes }).toMillis();
  const isWatched = isForLater && !isSelectedTimeExpired && !Number.isNaN(deadline);

  useEffect(() => {
    if (!isWatched) return;
    const timer = setInterval(() => {
      if (Date.now() <= deadline) return;
      setIsSelectedTimeExpired(true);
      setCurrentTime(now());
    }, CHECK_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWatched, deadline]);

  return {
    timeslots,
    times,
    scheduleTimes,
    slotMinutes,
    timezone: slotZone || storeZone,
    currentTime,
    resetCurrentTime: () => setCurrentTime(now()),
    isNoTimeslotsAvailable: timeslots.length === 0,
    isSelectedTimeExpired,
    resetSelectedTimeExpiration: () => setIsSelectedTimeExpired(false),
  };
}
