import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { startsInScrollable } from './startsInScrollable';
import { INITIAL_WINDOW_HEIGHT } from './windowHeight';

const useNativeDriver = !isBrowser;

// The animation of a closing sheet. The thresholds end it early, because the last pixels would take seconds.
const CLOSING_SPRING = {
  tension: 2,
  friction: 8,
  overshootClamping: true,
  restDisplacementThreshold: 40,
  restSpeedThreshold: 200,
};

/** A touch must move down further than this to drag the sheet, because fingers also move a little during a press. */
const CLEAR_MOVE = 10;
/** If the customer drags the sheet down further than this, it closes on release. */
const CLOSING_DISTANCE = 100;
/** A swipe counts as if the finger had moved on for this time. So a short, fast swipe also closes the sheet. */
const GLIDE_MS = 150;

function createSwipe(requestClose: () => void) {
  const offset = new Animated.Value(0);
  let isShown = false;

  const springBack = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver }).start();

  function close(pointsPerSecond: number) {
    requestClose();
    if (!isShown) return;
    const closing = { ...CLOSING_SPRING, toValue: INITIAL_WINDOW_HEIGHT, velocity: pointsPerSecond, useNativeDriver };
    // If the sheet is still open after the animation, the caller didn't close it. Then show it again.
    Animated.spring(offset, closing).start(({ finished }) => finished && springBack());
  }

  // True if the current touch began outside of buttons, fields and lists. Only such a touch can drag the sheet.
  let isFree = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      isFree = false;
      return false;
    },
    // React Native doesn't call this handler if a button in the sheet has taken the touch. `isFree` then stays false.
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
 * Lets the customer close a sheet by a swipe down. Returns the sheet's vertical offset, and the handlers for its
 * draggable element.
 */
export function useSwipeToClose(onRequestClose?: () => void) {
  const requestClose = useEventCallback(useWhileFocused(onRequestClose));
  const [{ offset, panHandlers, show }] = useState(() => createSwipe(requestClose));
  useEffect(() => show(), [show]);
  return { offset, panHandlers };
}
