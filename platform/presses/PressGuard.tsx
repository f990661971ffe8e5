import type { PropsWithChildren } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { forgetPressIfMoved, recordTouchStart } from './touches';
import { useTrackUnexpectedContent } from './unexpectedContent';

function noteStart({ nativeEvent }: GestureResponderEvent) {
  const { touches, pageX, pageY, timestamp } = nativeEvent;
  // `acceptPress` only knows one touch at a time.
  if (touches.length === 1) recordTouchStart(pageX, pageY, timestamp);
}

/** Wraps the whole app and records its touches, so that `acceptPress` can recognize accidental presses. */
export function PressGuard({ children }: PropsWithChildren) {
  useTrackUnexpectedContent();

  return (
    <View
      style={styles.app}
      onTouchStart={noteStart}
      // Scrolling ends in `onTouchCancel` on Android, and in `onTouchEnd` on iPhones.
      onTouchEnd={({ nativeEvent }) => forgetPressIfMoved(nativeEvent.pageX, nativeEvent.pageY)}
      onTouchCancel={() => forgetPressIfMoved()}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
