import type { PropsWithChildren } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { recordTouchEnd, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

function noteStart({ nativeEvent }: GestureResponderEvent) {
  const { touches, pageX, pageY, timestamp } = nativeEvent;
  // A second finger presses nothing beside one that does.
  if (touches.length === 1) recordTouchStart(pageX, pageY, timestamp);
}

/**
 * Lets a press count only for what the customer saw when they decided it. The whole app stands in it. On a phone, a press
 * belongs to the control that it began on, so it is enough to note where and when each touch begins.
 */
export function PressGuard({ children }: PropsWithChildren) {
  useTrackUnexpectedContent();

  return (
    <View
      style={styles.app}
      onTouchStart={noteStart}
      // Android cancels a touch that begins to scroll, and an iPhone tells where it ends.
      onTouchEnd={({ nativeEvent }) => recordTouchEnd(nativeEvent.pageX, nativeEvent.pageY)}
      onTouchCancel={() => recordTouchEnd()}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
