import { StyleSheet, View } from 'react-native';
import { SHINE_WIDTH, type ShineProps, SWEEP_DURATION_MS } from './shineSweep';

// A CSS animation stays smooth while JavaScript is busy with loading the page.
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

export function Shine({ block, shine }: ShineProps) {
  // expo-linear-gradient renders each gradient twice, which could be slow with many placeholders.
  const gradient = {
    backgroundColor: block,
    backgroundImage: `linear-gradient(to right, ${block}, ${shine}, ${block})`,
  };
  return <View style={[styles.sweep, gradient]} />;
}
