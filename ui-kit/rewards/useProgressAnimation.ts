import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getProgressLayout, type Progress } from './progressLayout';

/** Returns an animated value that starts at 0 and moves to the target each time the target changes. */
function useAnimatedTarget(target: number, duration: number, easing = Easing.linear) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: !isBrowser });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing]);
  return value;
}

// The message is rendered twice: inside the filled part, and on the whole bar. Each copy fades in late and out early,
// so that both are never visible together.
const FADE = { inputRange: [0, 0.65, 1], outputRange: [0, 0, 1] };

/**
 * Returns the animated values of `ProgressBar`. Measure the bar and the message, and pass their widths to
 * `setTrackWidth` and `setTextWidth`. Without them, the message stays invisible.
 */
export function useProgressAnimation(progress: Progress) {
  const [trackWidth, setTrackWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);

  const { target, place } = getProgressLayout(progress, trackWidth, textWidth);
  const isInside = place === 'inside';
  const isOnTrack = place === 'onTrack';

  const fill = useAnimatedTarget(target, 1000, Easing.cubic);
  const inner = useAnimatedTarget(isInside ? 1 : 0, isInside ? 1500 : 500);
  const plain = useAnimatedTarget(isOnTrack ? 1 : 0, isOnTrack ? 1000 : 500);

  return {
    setTrackWidth,
    setTextWidth,
    target,
    fill,
    /** How far the message is moved from the middle of the bar, so that it is in the middle of the filled part. */
    innerShift: fill.interpolate({ inputRange: [0, 1], outputRange: [-trackWidth / 2, 0] }),
    innerOpacity: inner.interpolate(FADE),
    plainOpacity: plain.interpolate(FADE),
  };
}
