import { isBrowser } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { useEventCallback } from '../hooks/useEventCallback';
import { useWhileFocused } from '../hooks/useWhileFocused';
import { startsInScrollable } from './startsInScrollable';
import { INITIAL_WINDOW_HEIGHT } from './windowHeight';

const useNativeDriver = !isBrowser;

// The thresholds end the animation early, because the last pixels would take seconds.
const CLOSING_SPRING = {
  tension: 2,
  friction: 8,
  overshootClamping: true,
  restDisplacementThreshold: 40,
  restSpeedThreshold: 200,
};

/** A shorter move counts as a press, because fingers also move a little then. */
const CLEAR_MOVE = 10;
/** A fast swipe can be shorter (see `GLIDE_MS`). */
const CLOSING_DISTANCE = 100;
/** The speed, multiplied by this time, is added to the distance. So a short, fast swipe also closes the sheet. */
const GLIDE_MS = 150;

const isDrag = ({ dx, dy }: { dx: number; dy: number }) => dy > CLEAR_MOVE && dy > Math.abs(dx);

function createSwipe(requestClose: () => void, isHandle: boolean) {
  const offset = new Animated.Value(0);
  let isShown = false;
  // A handle takes each touch, or a React Native `Modal` around the sheet would take it.
  const takesTouchAtOnce = isHandle && !isBrowser;

  const springBack = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver }).start();

  function close(pointsPerSecond: number) {
    requestClose();
    if (!isShown) return;
    const closing = { ...CLOSING_SPRING, toValue: INITIAL_WINDOW_HEIGHT, velocity: pointsPerSecond, useNativeDriver };
    // The caller usually removes the sheet, which stops this animation. If it finishes, the sheet is still open.
    Animated.spring(offset, closing).start(({ finished }) => finished && springBack());
  }

  // A touch on a button or in a scrolling list can't drag the sheet.
  let isFree = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      isFree = false;
      return false;
    },
    // Not called if a button takes the touch. `isFree` then stays false.
    onStartShouldSetPanResponder(event) {
      isFree = !startsInScrollable(event);
      return takesTouchAtOnce;
    },
    onMoveShouldSetPanResponder: (_, gesture) => isFree && isDrag(gesture),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease(_, gesture) {
      const { dy, vy } = gesture;
      // With `takesTouchAtOnce`, presses and sideways swipes also end here.
      const isSwipe = !takesTouchAtOnce || isDrag(gesture);
      if (isSwipe && dy + vy * GLIDE_MS > CLOSING_DISTANCE) close(vy * 1000);
      else springBack();
    },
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

/** Pass `panHandlers` to the element to drag, and use `offset` as the sheet's `translateY`. */
export function useSwipeToClose(
  onRequestClose?: () => void,
  /** True if `panHandlers` are for a handle. On phones, a handle takes a touch before the finger moves. */
  isHandle = false,
) {
  const requestClose = useEventCallback(useWhileFocused(onRequestClose));
  const [{ offset, panHandlers, show }] = useState(() => createSwipe(requestClose, isHandle));
  useEffect(() => show(), [show]);
  return { offset, panHandlers };
}
