import { act, type screen } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, StyleSheet } from 'react-native';

type Element = ReturnType<typeof screen.getByText>;

type Node = {
  tagName: string;
  clientHeight: number;
  firstElementChild: { clientHeight: number };
  parentElement: Node | null;
};

const CONTENT = { clientHeight: 1000 };

/**
 * A touch event's `target` with its parents, in which the app looks for a scroll view. Tests have no layout, so only a
 * scroll view with a `height` in its style has something to scroll.
 */
const nodeOf = (view: Element | null): Node | null =>
  view && {
    tagName: String(view.type).replace(/^RCT/, 'RN:'),
    clientHeight: StyleSheet.flatten(view.props.style)?.height ?? CONTENT.clientHeight,
    firstElementChild: CONTENT,
    parentElement: nodeOf(hostViewOf(view.parent)),
  };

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

/** Finds the view that takes the touch, by asking the views in React Native's order. */
function findTaker(views: Element[], phase: 'Start' | 'Move', event: TouchEvent) {
  const question = `on${phase}ShouldSetResponder`;
  // `views` begins with the innermost one, which is asked last in the capture phase, and first in the bubble phase.
  return (
    views.findLast(({ props }) => props[`${question}Capture`]?.(event)) ??
    views.find(({ props }) => props[question]?.(event))
  );
}

const STEPS = 10;

/** Drags a finger down by `distance`, or up if it is negative. */
export function swipe(start: Element, distance: number, { ms = 1000, beforeRelease = () => {} } = {}) {
  const views: Element[] = [];
  for (let view = hostViewOf(start); view; view = hostViewOf(view.parent)) views.push(view);
  const target = nodeOf(start);
  const eventAt = (step: number) =>
    touchEvent(target, (distance * Math.max(0, step - 1)) / STEPS, (distance * step) / STEPS, 1 + (ms * step) / STEPS);

  // Responder events don't leave a React Native `Modal`, which takes a touch that no view inside wants.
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

/** Returns false if Android's back button would close the app. */
export function pressBackButton(): boolean {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  const wasTaken = exitApp.mock.calls.length === 0;
  exitApp.mockRestore();
  return wasTaken;
}
