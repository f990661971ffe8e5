import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getProgressLayout, type Progress } from './progressLayout';

/** An animated value that moves from 0 to the target, and continues from where it is if the target changes. */
function useAnimatedTarget(target: number, duration: number, easing = Easing.linear) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: !isBrowser });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing]);
  return value;
}

// One of the message's two copies fades in late, after the other has disappeared.
const FADE = { inputRange: [0, 0.65, 1], outputRange: [0, 0, 1] };

/** The message is invisible until `setTrackWidth` and `setTextWidth` have got their measured widths. */
export function useProgressAnimation(progress: Progress) {
  const [trackWidth, setTrackWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);

  const { target, place } = getProgressLayout(progress, trackWidth, textWidth);
  const isInside = place === 'inside';
  const isOnTrack = place === 'onTrack';

  const fill = useAnimatedTarget(target, 1000, Easing.cubic);
  // The opacity of the message in the filled part.
  const inner = useAnimatedTarget(isInside ? 1 : 0, isInside ? 1500 : 500);
  // The opacity of the message in the middle of the bar, where it is shown if it doesn't fit in the filled part.
  const plain = useAnimatedTarget(isOnTrack ? 1 : 0, isOnTrack ? 1000 : 500);

  return {
    setTrackWidth,
    setTextWidth,
    target,
    fill,
    /** Centers the message in the filled part. */
    innerShift: fill.interpolate({ inputRange: [0, 1], outputRange: [-trackWidth / 2, 0] }),
    innerOpacity: inner.interpolate(FADE),
    plainOpacity: plain.interpolate(FADE),
  };
}
