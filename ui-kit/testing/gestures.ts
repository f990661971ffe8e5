import { act, type screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';

type Element = ReturnType<typeof screen.getByText>;

function touchEvent(fromY: number, toY: number, time: number) {
  const touch = {
    touchActive: true,
    previousPageX: 0,
    currentPageX: 0,
    previousPageY: fromY,
    currentPageY: toY,
    currentTimeStamp: time,
  };
  return {
    nativeEvent: { touches: [{}] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [touch],
    },
  };
}

/** Drags a finger down from the element (up, if negative). As on a phone, the innermost taker gets the touch. */
export function swipe(start: Element, distance: number, beforeRelease?: () => void) {
  const down = touchEvent(0, 0, 1);
  const moved = touchEvent(0, distance, 100);
  let taker: Element | null = start;
  while (taker && !(typeof taker.type === 'string' && taker.props.onStartShouldSetResponder?.(down)))
    taker = taker.parent;
  const handlers = taker?.props;

  act(() => {
    handlers?.onResponderGrant(down);
    handlers?.onResponderMove(moved);
  });
  beforeRelease?.();
  act(() => {
    handlers?.onResponderRelease(moved);
  });
}

/** Android's back button. Says whether the app took the press, rather than being left. */
export function pressBackButton(): boolean {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  const wasTaken = exitApp.mock.calls.length === 0;
  exitApp.mockRestore();
  return wasTaken;
}
