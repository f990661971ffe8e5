import { isTouchTooSoon } from './unexpectedContent';

/** If two presses at the same place follow each other within this time, the second one may be accidental. */
export const DOUBLE_PRESS_MS = 400;
/**
 * Like `DOUBLE_PRESS_MS`, but counted from the end of the first press. A slow press can last longer than
 * `DOUBLE_PRESS_MS`.
 */
const DOUBLE_PRESS_AFTER_LIFT_MS = 150;
const NEAR_POINTS = 30;
const MOST_IGNORED = 2;

/**
 * Where and when a finger came down. Don't compare `at`, the event's timestamp, with `performance.now()`: the two
 * clocks differ after an iPhone has slept.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies the pressed control, for example by its id or its element. Two controls with the same id count as one. */
type Control = unknown;

let touch: (Touch & { performanceTime: number; isPress?: boolean }) | undefined;

type AcceptedPress = Touch & {
  control: Control;
  /** Until this time (an event timestamp), another press at the same place may be accidental. */
  doublePressUntil: number;
  performanceTime: number;
  ignoredDoublePresses: number;
};
let lastPress: AcceptedPress | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/** Records where and when a finger came down, even if it hit no control. */
export function recordTouchStart(x: number, y: number, at: number, performanceTime = performance.now()): void {
  const previous = touch;
  const press = lastPress;
  const isStillTapping = press && previous && !previous.isPress && previous.at < press.doublePressUntil;
  if (isStillTapping) {
    press.doublePressUntil = previous.at + DOUBLE_PRESS_MS;
    press.performanceTime = previous.performanceTime;
  }
  touch = { x, y, at, performanceTime };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger has moved away, for example by scrolling. So the next press doesn't count as a
 * double press.
 */
export function forgetPressIfMoved(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  // Without `x` and `y`, the distance is infinite, so the last press is always forgotten.
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Ignores a quick second press on the same control, which `acceptPress` would normally accept. Call this right after
 * the first press.
 */
export function ignoreDoublePress(): void {
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and some screen readers. On phones, they have no `changedTouches`. In browsers,
 * their `detail` is 0.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

let isEveryPressAccepted = false;

/** With `true`, `acceptPress` accepts every press. For phones on which it wrongly ignores presses. */
export function acceptEveryPress(isAccepted: boolean): void {
  isEveryPressAccepted = isAccepted;
}

/**
 * Returns false if a press seems accidental. Call this only once per press, because a second call for the same press
 * always returns true. `changedAt` is the time when the control last changed, by `performance.now()`. Touches that
 * begin before or shortly after this time are ignored.
 */
export function acceptPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (isEveryPressAccepted || !touch || !event || !isByFinger(event)) return true;
  // If the recorded touch has already made a press, another finger may have made this one.
  const mayBeByAnotherFinger = touch.isPress;
  // Accept such a press. Its place and time are unknown, because `PressGuard` only records the first finger's touches.
  if (mayBeByAnotherFinger) return true;
  touch.isPress = true;
  // Ignore a press right after unexpected content has appeared or the control has changed. Don't pass `touch.at`,
  // because its clock can differ from that of `changedAt`.
  if (isTouchTooSoon(touch.performanceTime, changedAt)) return false;
  // A double press can hit two controls, because the first press may change the screen. If the second press is
  // elsewhere, `recordTouchStart` has already cleared `lastPress`.
  const isDoublePress = lastPress && lastPress.control !== control && touch.at < lastPress.doublePressUntil;
  // After `MOST_IGNORED` ignored presses, ignore another only if `performance.now()` also shows that it was quick.
  // Event timestamps can be wrong, and could otherwise block presses forever.
  const now = performance.now();
  const isConfirmedQuick = lastPress && now - lastPress.performanceTime < DOUBLE_PRESS_MS;
  if (lastPress && isDoublePress && (lastPress.ignoredDoublePresses < MOST_IGNORED || isConfirmedQuick)) {
    lastPress.ignoredDoublePresses += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  const doublePressUntil = Math.max(touch.at + DOUBLE_PRESS_MS, liftedAt + DOUBLE_PRESS_AFTER_LIFT_MS);
  lastPress = { ...touch, control, doublePressUntil, performanceTime: now, ignoredDoublePresses: 0 };
  return true;
}
