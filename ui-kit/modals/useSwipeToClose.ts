import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { startsInScrollable } from './startsInScrollable';
import { WINDOW_HEIGHT } from './windowHeight';

const useNativeDriver = !isBrowser;

// The animation of a closing sheet. The two thresholds stop it shortly before its end. Otherwise, this slow spring
// would take seconds for the last pixels.
const CLOSING_SPRING = {
  tension: 2,
  friction: 8,
  overshootClamping: true,
  restDisplacementThreshold: 40,
  restSpeedThreshold: 200,
};

/** A touch must move down further than this to drag the sheet, because fingers also move a little during a press. */
const CLEAR_MOVE = 10;
/**
 * If the customer drags the sheet down further than this, it closes on release. A fast swipe can be shorter, because
 * the distance that it would cover in the next `GLIDE_MS` is added.
 */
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
    // If the sheet is still open after the animation, the caller didn't close it. Then show it again.
    Animated.spring(offset, closing).start(({ finished }) => finished && springBack());
  }

  // True if the sheet can be dragged with this touch: it didn't begin on a button, a field or a list.
  let isFree = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      isFree = false;
      return false;
    },
    // React Native only calls this if no element inside the sheet, such as a button, has become the touch's responder.
    onStartShouldSetPanResponder(event) {
      isFree = !startsInScrollable(event);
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

/**
 * Lets the customer close a sheet by a swipe down. Returns the sheet's vertical offset, and the handlers for the
 * element that the customer can drag.
 */
export function useSwipeToClose(onRequestClose?: () => void) {
  const requestClose = useEventCallback(useWhileFocused(onRequestClose));
  const [{ offset, panHandlers, show }] = useState(() => createSwipe(requestClose));
  useEffect(() => show(), [show]);
  return { offset, panHandlers };
}
