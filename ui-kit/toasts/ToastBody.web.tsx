import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TOAST_FADE_MS } from './toastConstants';

const fade = { transitionProperty: 'opacity', transitionDuration: `${TOAST_FADE_MS}ms` };

const styles = StyleSheet.create({
  shown: { alignSelf: 'stretch', alignItems: 'center', pointerEvents: 'box-none', ...fade },
  hidden: { opacity: 0, pointerEvents: 'none' },
});

/** Hides an invisible toast from screen readers, because the toast library keeps it rendered. */
export function ToastBody({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  return (
    <View
      testID="toast"
      aria-hidden={!isVisible}
      {...{ inert: !isVisible }}
      style={[styles.shown, !isVisible && styles.hidden]}
    >
      {children}
    </View>
  );
}
