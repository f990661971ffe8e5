import { ASAP_LABEL } from '../../config/constants/time';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useTimeDependentSelector } from './useTimeDependentValue';

export type TimeSlotState = {
  /** The times of the chosen day. If there are none, the list contains only `ASAP_LABEL`. */
  timeslots: string[];
  /** The times of all days. */
  times: string[];
  slotMinutes: number;
  timezone: string;
};

const DEFAULT_STEP_MINUTES = 10;

function slotStepMinutes([, ...times]: string[]): number {
  // The first time may be the earliest possible time, which can lie between two regular slots.
  const instants = times.map((time) => Math.trunc(Date.parse(time) / 60_000));
  const gaps = instants.slice(1).map((instant, index) => instant - (instants[index] ?? instant));
  // The smallest gap is the length of a slot, because full slots and nights only make other gaps larger.
  const step = Math.min(...gaps.filter((gap) => gap > 0));
  return Number.isFinite(step) ? step : DEFAULT_STEP_MINUTES;
}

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
