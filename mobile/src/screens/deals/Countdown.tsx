import { Text } from 'react-native';
import { formatTime, useCountdownTimer } from '../../hooks/time/useCountdownTimer';

/** A separate component, so that only this text renders each second. */
export function Countdown({ end }: { end?: string }) {
  return <Text>{formatTime(useCountdownTimer(end))}</Text>;
}
