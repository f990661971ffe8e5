import { act, type screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';

type Element = ReturnType<typeof screen.getByText>;

type Node = { tagName: string; parentElement: Node | null };

/**
 * Builds a touch event's fake `target`, with its parents. The app searches the parents to detect touches that begin in
 * a scroll view.
 */
const nodeOf = (view: Element | null): Node | null =>
  view && { tagName: String(view.type).replace(/^RCT/, 'RN:'), parentElement: nodeOf(hostViewOf(view.parent)) };

const hostViewOf = (element: Element | null): Element | null =>
  element && typeof element.type !== 'string' ? hostViewOf(element.parent) : element;

function touchEvent(target: Node | null, fromY: number, toY: number, time: number) {
  const touch = {
    touchActive: true,
    previousPageX: 0,
    currentPageX: 0,
    previousPageY: fromY,
    currentPageY: toY,
    currentTimeStamp: time,
  };
  return {
    target,
    nativeEvent: { touches: [{}] },
    persist() {},
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [touch],
    },
  };
}

type TouchEvent = ReturnType<typeof touchEvent>;

/** Returns the view that becomes the touch's responder. Asks the views in the same order as React Native. */
function findTaker(views: Element[], phase: 'Start' | 'Move', event: TouchEvent) {
  const question = `on${phase}ShouldSetResponder`;
  // `views` begins with the innermost view. In the capture phase, outer views are asked first. In the bubble phase,
  // inner views are asked first.
  return (
    views.findLast(({ props }) => props[`${question}Capture`]?.(event)) ??
    views.find(({ props }) => props[question]?.(event))
  );
}

const STEPS = 10;

/** Drags a finger from the element down by `distance`, or up if `distance` is negative. */
export function swipe(start: Element, distance: number, { ms = 1000, beforeRelease = () => {} } = {}) {
  const views: Element[] = [];
  for (let view = hostViewOf(start); view; view = hostViewOf(view.parent)) views.push(view);
  const target = nodeOf(start);
  const eventAt = (step: number) =>
    touchEvent(target, (distance * Math.max(0, step - 1)) / STEPS, (distance * step) / STEPS, 1 + (ms * step) / STEPS);

  // Responder events don't leave a React Native `Modal`. So only the views inside the `Modal` can take the touch. If
  // none of them does, the `Modal` takes it.
  const modal = views.findIndex(({ type }) => ['RCTModalHostView', 'Modal'].includes(String(type)));
  let taker = findTaker(modal < 0 ? views : views.slice(0, modal), 'Start', eventAt(0)) ?? views[modal];
  act(() => taker?.props.onResponderGrant?.(eventAt(0)));
  for (let step = 1; step <= STEPS; step++) {
    const event = eventAt(step);
    act(() => {
      if (!taker) {
        taker = findTaker(views, 'Move', event);
        taker?.props.onResponderGrant?.(event);
      }
      taker?.props.onResponderMove?.(event);
    });
  }
  beforeRelease();
  act(() => taker?.props.onResponderRelease?.(eventAt(STEPS)));
}

/** Presses Android's back button. Returns false if this would close the app. */
export function pressBackButton(): boolean {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  const wasTaken = exitApp.mock.calls.length === 0;
  exitApp.mockRestore();
  return wasTaken;
}
