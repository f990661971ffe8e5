/*
 * Measures how often a drag of the store drawer renders the screen. It feeds made-up touches into
 * the real hook's pan responder, and counts renders during the moves only.
 */
import { EOrderOption } from '@corvane/core';
import { act } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';
import { printMeasurement } from '../../../../../bench/bench';
import { renderHookOnScreen } from '../../../../testing/renderOnScreen';
import { startApp } from '../../../../testing/startApp';

const MOVES = 60;

/** Returns the touch history of a finger that moves up by five points in each step. */
function touchAt(step: number) {
  const touch = {
    touchActive: true,
    currentPageX: 0,
    previousPageX: 0,
    currentPageY: 500 - step * 5,
    previousPageY: 505 - step * 5,
    currentTimeStamp: step + 1,
  };
  // `PanResponder` skips a move whose time stamp it has already handled, and starts from 0. So the
  // stamps begin at 1 and grow with each step.
  const touchHistory = {
    touchBank: [touch],
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: step + 1,
  };
  return { touchHistory } as unknown as GestureResponderEvent;
}

printMeasurement(`drag the store drawer in ${MOVES} moves`, async () => {
  const app = await startApp();
  const { useLocationListAnimation } =
    jest.requireActual<typeof import('./useLocationListAnimation')>('./useLocationListAnimation');
  const countRender = jest.fn();
  const { result } = await renderHookOnScreen(app, () => {
    countRender();
    return useLocationListAnimation(EOrderOption.PICKUP);
  });
  const { panResponder, translateValue } = result.current;
  const moved = jest.spyOn(translateValue, 'setValue');
  // Drops the renders from mounting, so that the result covers the drag alone.
  countRender.mockClear();

  for (let step = 0; step < MOVES; step++) act(() => panResponder.panHandlers.onResponderMove?.(touchAt(step)));

  // Proves that each move reached the drawer. Without this check, ignored touches would also give
  // zero renders.
  expect(moved).toHaveBeenCalledTimes(MOVES);
  return `${countRender.mock.calls.length} renders of the screen (target 0)`;
});
