import { StyleSheet, View } from 'react-native';
import { SHINE_WIDTH, type ShineProps, SWEEP_DURATION_MS } from './shineSweep';

// Use a CSS animation. It stays smooth even while JavaScript is busy with loading the page.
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

/** A light stripe that moves across its parent element again and again. */
export function Shine({ block, shine }: ShineProps) {
  // Use a CSS gradient, because expo-linear-gradient could be slow on a page with many placeholders. The library
  // renders each gradient again after measuring its size.
  const gradient = {
    backgroundColor: block,
    backgroundImage: `linear-gradient(to right, ${block}, ${shine}, ${block})`,
  };
  return <View style={[styles.sweep, gradient]} />;
}
