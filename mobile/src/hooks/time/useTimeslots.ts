import { ASAP_LABEL } from '../../config/constants/time';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from './useTimeDependentValue';

/** The available pickup or delivery times. */
export type TimeSlotState = {
  /** The available times on the chosen day. If there are none, the list contains only `ASAP_LABEL`. */
  timeslots: string[];
  /** The available times of all days. */
  times: string[];
  slotMinutes: number;
  timezone: string;
};

const DEFAULT_STEP_MINUTES = 10;

function slotStepMinutes([, second = '', third = '', fourth = '']: string[]): number {
  const gap = (from: string, to: string) => Math.trunc((Date.parse(to) - Date.parse(from)) / 60_000);
  // Measure from the second time in the list. The first may be the earliest possible time, which can lie between two
  // regular slots.
  const step = gap(second, third);
  // Use the smaller of two gaps between time slots, because the larger gap may last from evening to morning.
  return step > 0 ? Math.min(step, gap(third, fourth) || step) : DEFAULT_STEP_MINUTES;
}

/** Returns the available pickup or delivery times, and updates them as time passes. */
export function useTimeslots(): TimeSlotState {
  const times = useTimeDependentSelector(select.checkout.times);
  const ofDay = useTimeDependentSelector(select.checkout.timeslots);
  const timezone = useAppSelector(select.checkout.timeslotZone);

  return {
    timeslots: ofDay.length > 0 ? ofDay : [ASAP_LABEL],
    times,
    slotMinutes: slotStepMinutes(times),
    timezone,
  };
}
