import { isTouchTooSoon } from './unexpectedContent';

/** If two presses at the same place follow each other within this time, the second one may be accidental. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * `DOUBLE_PRESS_MS` is measured from the start of the first press. If the finger stayed down longer than this, the
 * press counts as if it had lasted only this long. Otherwise, an accidental second press after a long first one
 * wouldn't be recognised.
 */
const LONGEST_PRESS_MS = 250;

/**
 * After this many ignored presses, the touch events' timestamps alone no longer prove a double press:
 * `performance.now()` must show it, too. Otherwise, the app could ignore every press at this place on a phone with
 * wrong timestamps.
 */
const MOST_IGNORED = 2;

/**
 * The place and time at which a finger came down. `at` is the timestamp of the touch event. Don't compare it with
 * `performance.now()`, because only one of these two clocks runs while an iPhone sleeps.
 */
type Touch = { x: number; y: number; at: number };

/** Identifies a control. Two presses with the same value belong to the same control. */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The last press that wasn't ignored. `countedAt` is its time by `performance.now()`. `ignored` is the number of double
 * presses that were ignored since.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records where and when a finger comes down, even if it touches no control. `at` is the timestamp of the touch event,
 * and `heardAt` a time from `performance.now()`, because these two clocks can differ.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  // The previous touch pressed nothing, for example because the button is disabled while it loads. The customer may go
  // on tapping there, so measure `DOUBLE_PRESS_MS` from that touch.
  if (lastPress && touch && !touch.isPress && touch.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = touch.at;
    lastPress.countedAt = touch.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger lifts at another place, because the customer has scrolled. They have looked at
 * the page then, so their next press is no accidental double press. Call this without arguments when the system reports
 * that scrolling has begun.
 */
export function forgetPressIfMoved(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Ignores a quick second press at the same place, even on the same control. Without this call, the second press is only
 * ignored if it hits another control, because customers may tap a button such as "+" quickly.
 */
export function ignoreDoublePress(): void {
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and screen readers. They have no `changedTouches` on phones, and the `detail` 0 in
 * browsers.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * True if the customer meant to press this control. False in these cases:
 *
 * - The press is the second half of a double press, and another control has appeared at this place.
 * - Unexpected content has just appeared, so the customer can't have seen yet what they press.
 * - The control has just changed, at `changedAt` (from `performance.now()`).
 *
 * Call this only once for each press: a second call returns true.
 */
export function isIntendedPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // The recorded touch has already pressed a control, so this press comes from another finger. It can't be checked,
  // because only the first finger's touch is recorded.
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
