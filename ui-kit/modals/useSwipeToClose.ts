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

/** A swipe must be longer than this, because fingers also move a little during a press. */
const CLEAR_MOVE = 10;
/** A swipe down by more than this closes the sheet. A fast swipe can be shorter (see `GLIDE_MS`). */
const CLOSING_DISTANCE = 100;
/**
 * The finger's speed, multiplied by this time, is added to the swipe's distance. So a short, fast swipe also closes the
 * sheet.
 */
const GLIDE_MS = 150;

const isDrag = ({ dx, dy }: { dx: number; dy: number }) => dy > CLEAR_MOVE && dy > Math.abs(dx);

function createSwipe(requestClose: () => void, isHandle: boolean) {
  const offset = new Animated.Value(0);
  let isShown = false;
  // On phones, let the handle take the touch at once. If a React Native `Modal` around the sheet took it, the sheet
  // couldn't be dragged.
  const takesTouchAtOnce = isHandle && !isBrowser;

  const springBack = () => Animated.spring(offset, { toValue: 0, bounciness: 0, useNativeDriver }).start();

  function close(pointsPerSecond: number) {
    requestClose();
    if (!isShown) return;
    const closing = { ...CLOSING_SPRING, toValue: INITIAL_WINDOW_HEIGHT, velocity: pointsPerSecond, useNativeDriver };
    // Usually, the caller removes the sheet, which stops this animation. If the animation finishes, the sheet is still
    // open, so move it back into view.
    Animated.spring(offset, closing).start(({ finished }) => finished && springBack());
  }

  // True if the current touch can drag the sheet. A touch on a button or in a scrolling list can't.
  let isFree = false;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture() {
      isFree = false;
      return false;
    },
    // Not called if a button takes the touch. Then `isFree` stays false, and the touch can't drag the sheet.
    onStartShouldSetPanResponder(event) {
      isFree = !startsInScrollable(event);
      return takesTouchAtOnce;
    },
    onMoveShouldSetPanResponder: (_, gesture) => isFree && isDrag(gesture),
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(0, dy)),
    onPanResponderRelease(_, gesture) {
      const { dy, vy } = gesture;
      // With `takesTouchAtOnce`, presses and sideways swipes also end here. Otherwise, `onMoveShouldSetPanResponder` has
      // already excluded them.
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

/**
 * Calls `onRequestClose` when a sheet is swiped down. Pass the returned `panHandlers` to the element to drag, and use
 * `offset` as the sheet's `translateY`.
 */
export function useSwipeToClose(
  onRequestClose?: () => void,
  /**
   * Pass true if `panHandlers` are for a handle or header, not for the whole sheet. On phones, the handle then takes a
   * touch at once, before the finger moves.
   */
  isHandle = false,
) {
  const requestClose = useEventCallback(useWhileFocused(onRequestClose));
  const [{ offset, panHandlers, show }] = useState(() => createSwipe(requestClose, isHandle));
  useEffect(() => show(), [show]);
  return { offset, panHandlers };
}
