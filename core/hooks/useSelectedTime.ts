import { useSeededState } from './useSeededState';

/** If the argument `time` changes, the new value replaces the customer's selection. @public */
export function useSelectedTime<Time = string>(time: Time) {
  const [selectedTime, setSelectedTime] = useSeededState(time);
  return { selectedTime, setSelectedTime };
}
