import { useSeededState } from './useSeededState';

/**
 * A time that the customer can change, and that follows `time` whenever that changes.
 * @public
 */
export function useSelectedTime<Time = string>(time: Time) {
  const [selectedTime, setSelectedTime] = useSeededState(time);
  return { selectedTime, setSelectedTime };
}
