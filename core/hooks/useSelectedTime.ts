import { useSeededState } from './useSeededState';

/**
 * Holds the time that the customer has selected. If the argument `time` changes, the new value replaces the selection.
 * @public
 */
export function useSelectedTime<Time = string>(time: Time) {
  const [selectedTime, setSelectedTime] = useSeededState(time);
  return { selectedTime, setSelectedTime };
}
