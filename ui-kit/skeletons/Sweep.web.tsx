import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHINE_WIDTH, SWEEP_DURATION_MS } from './shineSweep';

// A style sheet's animation runs in the browser itself, without any script.
const animation = {
  animationKeyframes: [
    { from: { transform: `translateX(${-SHINE_WIDTH}px)` }, to: { transform: `translateX(${2 * SHINE_WIDTH}px)` } },
  ],
  animationDuration: `${SWEEP_DURATION_MS}ms`,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  sweep: { position: 'absolute', top: 0, bottom: 0, width: SHINE_WIDTH, ...animation },
});

export function Sweep({ children }: { children: ReactNode }) {
  return <View style={styles.sweep}>{children}</View>;
}
