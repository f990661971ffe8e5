import { Text } from 'react-native';
import { formatTime, useCountdownTimer } from '../../hooks/time/useCountdownTimer';

/** Shows the remaining time as "mm:ss". It is a separate component, so that only this text renders each second. */
export function Countdown({ end }: { end?: string }) {
  return <Text>{formatTime(useCountdownTimer(end))}</Text>;
}
