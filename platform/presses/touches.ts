import { isTouchTooSoon } from './unexpectedContent';

/** Two presses at the same place within this time count as an accidental double press. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * A longer press counts as if it had taken only this time. New content appears after the finger lifts, so a second
 * press must be recognised even after a long one.
 */
const LONGEST_PRESS_MS = 250;

/**
 * How many presses in a row can be ignored because of the touches' own times alone. After that, the app's clock must
 * also show a double press. Otherwise, on a phone that reports wrong times, nobody could press another control at this
 * place.
 */
const MOST_IGNORED = 2;

/**
 * `at` is the time in the touch event. Don't compare it with `performance.now()`, because only one of both clocks runs
 * while an iPhone sleeps.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies a control. Two presses with the same value belong to the same control. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The last press that counted. `countedAt` is from `performance.now()`. `ignored` counts the double presses that were
 * ignored since.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records where and when a finger comes down. Call this for every touch, also beside controls. `at` is the time in the
 * event, and `heardAt` the time at which the app received the event, which is later if the app is busy.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  // The previous touch may have hit a busy control, which ignores presses. The customer may go on tapping there, so the
  // time in which a double press is ignored starts again.
  if (lastPress && touch && !touch.isPress && touch.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = touch.at;
    lastPress.countedAt = touch.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger lifts at another place. Call this without a place if the finger begins to
 * scroll. The customer has looked at the page then, so the next press is no accidental double press.
 */
export function recordTouchEnd(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Ignores the next press if it follows the last one at the same place within `DOUBLE_PRESS_MS`, even on the same
 * control.
 */
export function ignoreNextTouchHere(): void {
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and screen readers. A finger's click has a `detail` in browsers, and
 * `changedTouches` on phones.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * True if the customer meant to press this control. False for the second half of a double press if another control has
 * appeared at that place. Also false if the control has just changed, at `changedAt` (from `performance.now()`), or has
 * just appeared by itself.
 */
export function isIntendedPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // A further finger on a phone: always count its press, because only the first finger's place is recorded.
  if (touch.isPress) return true;
  touch.isPress = true;
  if (isTouchTooSoon(touch.heardAt, changedAt)) return false;
  const isAgain = lastPress && lastPress.control !== control && touch.at - lastPress.at < DOUBLE_PRESS_MS;
  const now = performance.now();
  if (lastPress && isAgain && (lastPress.ignored < MOST_IGNORED || now - lastPress.countedAt < DOUBLE_PRESS_MS)) {
    lastPress.ignored += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  lastPress = { ...touch, at: Math.max(touch.at, liftedAt - LONGEST_PRESS_MS), control, countedAt: now, ignored: 0 };
  return true;
}
