import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getProgressLayout, type Progress } from './progressLayout';

/**
 * Returns an animated value that moves from 0 to the target. If the target changes, the value continues from its
 * current position.
 */
function useAnimatedTarget(target: number, duration: number, easing = Easing.linear) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: !isBrowser });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing]);
  return value;
}

// The bar contains the message twice: in its filled part and in its middle. Only one copy is visible, so fade it in
// late, after the other has disappeared.
const FADE = { inputRange: [0, 0.65, 1], outputRange: [0, 0, 1] };

/**
 * Returns the animated values of `ProgressBar`. Pass the measured widths of the bar and its message to `setTrackWidth`
 * and `setTextWidth`. Until then, the message is invisible.
 */
export function useProgressAnimation(progress: Progress) {
  const [trackWidth, setTrackWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);

  const { target, place } = getProgressLayout(progress, trackWidth, textWidth);
  const isInside = place === 'inside';
  const isOnTrack = place === 'onTrack';

  const fill = useAnimatedTarget(target, 1000, Easing.cubic);
  // The visibility of the message in the filled part of the bar: 0 is hidden, 1 is visible.
  const inner = useAnimatedTarget(isInside ? 1 : 0, isInside ? 1500 : 500);
  // The visibility of the message in the middle of the whole bar. The message is shown there if it doesn't fit in the
  // filled part.
  const plain = useAnimatedTarget(isOnTrack ? 1 : 0, isOnTrack ? 1000 : 500);

  return {
    setTrackWidth,
    setTextWidth,
    target,
    fill,
    /** The `translateX` that centers the message in the filled part of the bar. */
    innerShift: fill.interpolate({ inputRange: [0, 1], outputRange: [-trackWidth / 2, 0] }),
    innerOpacity: inner.interpolate(FADE),
    plainOpacity: plain.interpolate(FADE),
  };
}
