import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';

const FADE_MS = 400;
const ARROW_MS = 500;
const READING_MS = 1600;

function createAnimation() {
  const hint = () => ({ arrow: new Animated.Value(0), text: new Animated.Value(0) });
  const values = { backdrop: new Animated.Value(0), profile: hint(), rewards: hint(), bag: hint() };
  const fadeIn = (opacity: Animated.Value) =>
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: !isBrowser });

  const steps = [values.profile, values.rewards, values.bag].flatMap(({ arrow, text }) => [
    Animated.parallel([
      fadeIn(text),
      // The native driver can't animate the stroke of an SVG path.
      Animated.timing(arrow, { toValue: 1, duration: ARROW_MS, useNativeDriver: false }),
    ]),
    Animated.delay(READING_MS),
  ]);
  return { values, animation: Animated.sequence([fadeIn(values.backdrop), ...steps]) };
}

/** Dims the screen, and then shows the hints one after the other. `onEnd` isn't called after `stop`. */
export function useOnboardingAnimation(onEnd?: () => void) {
  const [{ values, animation }] = useState(createAnimation);
  const handleEnd = useEventCallback(() => onEnd?.());

  useEffect(() => {
    animation.start(({ finished }) => finished && handleEnd());
    return () => animation.stop();
  }, [animation, handleEnd]);

  return { ...values, stop: () => animation.stop() };
}
