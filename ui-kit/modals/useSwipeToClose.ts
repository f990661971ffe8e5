import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { startsOnOwnGesture } from './startsOnOwnGesture';
import { WINDOW_HEIGHT } from './windowHeight';

const useNativeDriver = !isBrowser;

// So slow a spring would creep through its last points for seconds, so it counts as ended a little sooner.
const CLOSING_SPRING = {
  tension: 2,
  friction: 8,
  overshootClamping: true,
  restDisplacementThreshold: 40,
  restSpeedThreshold: 200,
};

/** A finger that presses, or reaches for something, strays by less. */
const CLEAR_MOVE = 10;
/** A sheet that is let go farther down closes. A flick counts for as far as it would carry the sheet in `GLIDE_MS`. */
const CLOSING_DISTANCE = 100;
const GLIDE_MS = 150;

function createSwipe(requestClose: () => void) {
  const offset = new Animated.Value(0);
  let isShown = false;

  const springBack = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver }).start();

  function close(pointsPerSecond: number) {
    requestClose();
    if (!isShown) return;
    const closing = { ...CLOSING_SPRING, toValue: WINDOW_HEIGHT, velocity: pointsPerSecond, useNativeDriver };
    // A sheet that is still there when the spring ends has refused to close, and must not stay out of sight.
    Animated.spring(offset, closing).start(({ finished }) => finished && springBack());
  }

  // False for a touch on a button, a field or a list, which keep it however far it strays.
  let isFree = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      isFree = false;
      return false;
    },
    // Asked only if nothing inside the sheet takes the touch.
    onStartShouldSetPanResponder(event) {
      isFree = !startsOnOwnGesture(event);
      return false;
    },
    onMoveShouldSetPanResponder: (_, { dx, dy }) => isFree && dy > CLEAR_MOVE && dy > Math.abs(dx),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease: (_, { dy, vy }) => (dy + vy * GLIDE_MS > CLOSING_DISTANCE ? close(vy * 1000) : springBack()),
    onPanResponderTerminate: springBack,
  });

  function show() {
    isShown = true;
    return () => {
      isShown = false;
      offset.stopAnimation();
    };
  }

  return { offset, panHandlers, show };
}

/** The sheet's distance from its resting place, and the handlers for the surface that drags it. */
export function useSwipeToClose(onRequestClose?: () => void) {
  const requestClose = useEventCallback(useWhileFocused(onRequestClose));
  const [{ offset, panHandlers, show }] = useState(() => createSwipe(requestClose));
  useEffect(() => show(), [show]);
  return { offset, panHandlers };
}
