import { Text } from 'react-native';
import { formatTime, useCountdownTimer } from '../../hooks/time/useCountdownTimer';

/** The "mm:ss" inside a text. It is a component of its own, so that a tick renders nothing else. */
export function Countdown({ end }: { end?: string }) {
  return <Text>{formatTime(useCountdownTimer(end))}</Text>;
}
