import { useSeededState } from './useSeededState';

/**
 * Returns a time that the customer can change. It is reset when `time` changes.
 * @public
 */
export function useSelectedTime<Time = string>(time: Time) {
  const [selectedTime, setSelectedTime] = useSeededState(time);
  return { selectedTime, setSelectedTime };
}
