import { type ReactNode, useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { SHINE_WIDTH, SWEEP_DURATION_MS } from './shineSweep';

// One clock for all blocks on the screen, which runs for as long as there is one.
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

const style = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: SHINE_WIDTH,
  transform: [{ translateX: offset }],
} as const;

/** Carries its children across the parent, again and again. */
export function Sweep({ children }: { children: ReactNode }) {
  useEffect(() => keepSweeping(), []);
  return <Animated.View style={style}>{children}</Animated.View>;
}
