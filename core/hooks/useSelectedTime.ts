import { useSeededState } from './useSeededState';

/** Holds the time that the customer has selected. A new `time` resets the selection. @public */
export function useSelectedTime<Time = string>(time: Time) {
  const [selectedTime, setSelectedTime] = useSeededState(time);
  return { selectedTime, setSelectedTime };
}
