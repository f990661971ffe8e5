import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { type Progress, progressLayout } from './progressLayout';

/** A value that starts at 0 and follows its target, from wherever it stands when the target changes. */
function useFollower(target: number, duration: number, easing = Easing.linear) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: !isBrowser });
    animation.start();
    return () => animation.stop();
  }, [value, target, duration, easing]);
  return value;
}

// Late to come and quick to go, so that the two copies of the message never show together.
const FADE = { inputRange: [0, 0.65, 1], outputRange: [0, 0, 1] };

/** The filled share of the track, and the opacities of the message inside the fill and on the track. */
export function useProgressAnimation(progress: Progress) {
  const [trackWidth, setTrackWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);

  const { target, place } = progressLayout(progress, trackWidth, textWidth);
  const isInside = place === 'inside';
  const isOnTrack = place === 'onTrack';

  const fill = useFollower(target, 1000, Easing.cubic);
  const inner = useFollower(isInside ? 1 : 0, isInside ? 1500 : 500);
  const plain = useFollower(isOnTrack ? 1 : 0, isOnTrack ? 1000 : 500);

  return {
    setTrackWidth,
    setTextWidth,
    target,
    fill,
    /** From the middle of the track to the middle of the fill. */
    innerShift: fill.interpolate({ inputRange: [0, 1], outputRange: [-trackWidth / 2, 0] }),
    innerOpacity: inner.interpolate(FADE),
    plainOpacity: plain.interpolate(FADE),
  };
}
