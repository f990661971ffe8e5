import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SHINE_WIDTH, type ShineProps, SWEEP_DURATION_MS } from './shineSweep';

// Shared, so that the stripes of all blocks move together.
const offset = new Animated.Value(-SHINE_WIDTH);
let blocksShown = 0;

function keepSweeping() {
  blocksShown += 1;
  if (blocksShown === 1) {
    const timing = { toValue: 2 * SHINE_WIDTH, duration: SWEEP_DURATION_MS, easing: Easing.linear };
    Animated.loop(Animated.timing(offset, { ...timing, useNativeDriver: true, isInteraction: false })).start();
  }
  return () => {
    blocksShown -= 1;
    if (blocksShown === 0) offset.resetAnimation();
  };
}

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const style = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: SHINE_WIDTH,
  transform: [{ translateX: offset }],
} as const;

/** A light stripe that moves across its parent again and again. */
export function Shine({ block, shine }: ShineProps) {
  useEffect(() => keepSweeping(), []);
  return (
    <Animated.View style={style}>
      <LinearGradient colors={[block, shine, block]} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
