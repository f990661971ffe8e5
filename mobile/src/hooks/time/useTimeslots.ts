import { ASAP_LABEL } from '../../config/constants/time';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from './useTimeDependentValue';

export type TimeSlotState = {
  /** What a time field offers: the times of the order's day, of which the first may be `ASAP_LABEL`. */
  timeslots: string[];
  /** The times of all days. */
  times: string[];
  /** The minutes between them. */
  slotMinutes: number;
  timezone: string;
};

const DEFAULT_STEP_MINUTES = 10;

/** The first time lies off the grid. Of the two gaps behind it, one may be the night. */
function slotStepMinutes([, second = '', third = '', fourth = '']: string[]): number {
  const gap = (from: string, to: string) => Math.trunc((Date.parse(to) - Date.parse(from)) / 60_000);
  const step = gap(second, third);
  return step > 0 ? Math.min(step, gap(third, fourth) || step) : DEFAULT_STEP_MINUTES;
}

/** The pickup or delivery times on offer, as time passes. */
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
