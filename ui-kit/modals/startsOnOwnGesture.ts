import type { GestureResponderEvent } from 'react-native';

/** On a phone fields claim their touches themselves. A list scrolls on iOS only from pressable rows, or in a drawer. */
export const startsOnOwnGesture = (_event: GestureResponderEvent) => false;
